/** Runs only after a pause of this length in the calls, with the arguments of the last. */
export const debounce = <Args extends unknown[]>(
  run: (...args: Args) => void,
  milliseconds: number,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), milliseconds);
  };
};
