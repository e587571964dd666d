/** The list key of records that have an id. */
export const keyExtractor = ({id}: {id: string}): string => id;
