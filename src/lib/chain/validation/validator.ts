/** Tells what is an address or a payment URI of one chain. Neither test ever throws. */
export interface Validator {
  validateAddress(network: string, address: string): boolean;
  validateUri(uri: string): boolean;
}
