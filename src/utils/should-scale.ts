/** Whether a balance is too long for the large type. Numbers count with two decimals. */
export const shouldScale = (value: number | string | undefined, limit = 10): boolean => {
  if (!value) return false;
  return (typeof value === 'number' ? value.toFixed(2) : value).length > limit;
};
