/** An entry of the address book, known by its address, coin, network, chain and token. */
export interface ContactRecord {
  name: string;
  email?: string;
  /** As it was typed, pasted or scanned. */
  address: string;
  /** Lower case for the coins and tokens that the app supports. */
  coin: string;
  chain: string;
  network: 'livenet' | 'testnet';
  /** Tokens only. */
  tokenAddress?: string;
  /** Digits only. */
  destinationTag?: string;
  /** The destination tag as older records have it; it wins when it is not empty. */
  tag?: string | number;
}

export interface ContactState {
  /** In the order in which they were added. */
  list: ContactRecord[];
  contactMigrationComplete: boolean;
  contactTokenAddressMigrationComplete: boolean;
  contactBridgeUsdcMigrationComplete: boolean;
}
