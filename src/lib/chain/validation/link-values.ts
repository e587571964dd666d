/**
 * The values that a payment link's query has for a parameter, whose name counts in any case. An
 * empty one is as good as none.
 */
export const linkValues = (query: string, name: string): string[] =>
  query
    .split(/[?&]/)
    .filter(parameter => parameter.toLowerCase().startsWith(`${name}=`))
    .map(parameter => parameter.slice(name.length + 1))
    .filter(value => value !== '');
