/** Writes the first amount of a URI with a point where it has a decimal comma. */
export const SanitizeUri = (uri: string): string =>
  uri.replace(/[?&]amount=\d+(?:[,.]\d+)?/i, amount => amount.replace(',', '.'));
