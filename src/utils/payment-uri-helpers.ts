/** What stands in a payment URI between its scheme and its parameters. */
export const ExtractCoinNetworkAddress = (uri: string): string =>
  uri.replace(/^[a-z]+:/i, '').replace(/\?.*/s, '');

// Looking back keeps the search quick in a long row of "&".
const numberParameters = /(?<![?&])(?:[?&]+[a-z]+=\d+(?:[,.]\d+)?)+/i;

/** The same of the app's own URIs, whose parameters may also begin without a "?". */
export const ExtractNexoraUriAddress = (uri: string): string =>
  ExtractCoinNetworkAddress(uri).replace(numberParameters, '');
