import type {Address, AddressClass} from '@/lib/chain/bitcoin/address';
import type {Coin} from '@/lib/chain/bitcoin/coins';
import {Unit} from '@/lib/chain/bitcoin/unit';

/** The values of a query by their names in lower case; of several with one name the first. */
const readQuery = (query: string): Map<string, string> => {
  const values = new Map<string, string>();
  for (const pair of query.split('&')) {
    const [name = '', ...value] = pair.split('=');
    const key = name.toLowerCase();
    if (!values.has(key)) values.set(key, value.join('='));
  }
  return values;
};

/** Links made by hand often hold a bare "%", which says no more than itself. */
const decode = (value: string | undefined): string | undefined => {
  try {
    return value && decodeURIComponent(value);
  } catch {
    return value;
  }
};

/** The payment links of one coin (BIP21, with the payment request of BIP72). */
export const uriClass = (coin: Coin, Address: AddressClass) => {
  const readTarget = (scheme: string, target: string): Address => {
    const address = new Address(target);
    const {uriScheme, cashPrefix} = address.network;
    if (uriScheme !== scheme) {
      throw new Error(`The payment link has an address for ${address.network.name}`);
    }
    // The scheme is the prefix of a cash address. An old address may be meant for Bitcoin.
    if (cashPrefix && address.toString(true) !== target.toLowerCase()) {
      throw new Error(`Expected a cash address without prefix behind "${scheme}:"`);
    }
    return address;
  };

  return class URI {
    /** Missing only if there is a payment request, which names the address itself. */
    readonly address?: Address;
    /** In atomic units. */
    readonly amount?: bigint;
    readonly message?: string;
    /** Where the payment request is. */
    readonly r?: string;

    constructor(text: string) {
      const [, start = '', target = '', query = ''] =
        /^([a-z]+):([^?]*)(?:\?(.*))?$/i.exec(text) ?? [];
      const scheme = start.toLowerCase();
      if (!Object.values(coin.networks).some(({uriScheme}) => uriScheme === scheme)) {
        throw new Error(`The text is no payment link of ${coin.name}`);
      }
      const values = readQuery(query);
      for (const name of values.keys()) {
        // Whoever wrote the link wants no payment from a wallet that doesn't know the rule.
        if (name.startsWith('req-')) {
          throw new Error(`The payment link demands "${name}", which is unknown here`);
        }
      }
      const amount = values.get('amount');
      // Where people write a decimal comma, some links have one too.
      if (amount) this.amount = new Unit(amount.replace(',', '.'), 'coin').atomic;
      this.message = decode(values.get('message'));
      this.r = decode(values.get('r')) || undefined;
      if (target || !this.r) this.address = readTarget(scheme, target);
    }

    static isValid(text: unknown): boolean {
      try {
        return typeof text === 'string' && Boolean(new URI(text));
      } catch {
        return false;
      }
    }
  };
};
