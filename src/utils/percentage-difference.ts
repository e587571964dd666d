/** The change from the previous value in percent, with two decimals. */
export const calculatePercentageDifference = (
  current: number,
  previous: number,
): number => Number((((current - previous) * 100) / previous).toFixed(2));
