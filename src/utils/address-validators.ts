import type {Network} from '@/constants/constants';
import type {CoinLibrary} from '@/lib/chain/bitcoin/coin-library';
import {QwcProvider} from '@/lib/wallet-client/provider';
import {IsValidBitcoinCashUriWithLegacyAddress} from '@/utils/payment-uri-validators';

const provider = QwcProvider.getInstance();

const isAddressOf =
  (getLibrary: () => Pick<CoinLibrary, 'Address'>, ...networks: Network[]) =>
  (text: string): boolean =>
    networks.some(network => getLibrary().Address.isValid(text, network));

export const IsValidBitcoinAddress = isAddressOf(
  () => provider.getQuendra(),
  'livenet',
  'testnet',
);
export const IsValidBitcoinCashAddress = isAddressOf(
  () => provider.getQuendraCash(),
  'livenet',
  'testnet',
  'regtest',
);
/** Bitcoin Cash addresses in the older form look like Bitcoin's. */
export const IsValidBitcoinCashLegacyAddress = isAddressOf(
  () => provider.getQuendra(),
  'livenet',
  'testnet',
  'regtest',
);
export const IsValidDogecoinAddress = isAddressOf(
  () => provider.getQuendraDoge(),
  'livenet',
  'testnet',
);
export const IsValidLitecoinAddress = isAddressOf(
  () => provider.getQuendraLtc(),
  'livenet',
  'testnet',
);

const isAccountOf =
  (chain: string) =>
  (text: string): boolean =>
    provider.getCore().Validation.validateAddress(chain, 'livenet', text);

export const IsValidEVMAddress = isAccountOf('ETH');
export const IsValidEthereumAddress = IsValidEVMAddress;
export const IsValidMaticAddress = isAccountOf('MATIC');
export const IsValidArbAddress = isAccountOf('ARB');
export const IsValidBaseAddress = isAccountOf('BASE');
export const IsValidOpAddress = isAccountOf('OP');
export const IsValidRippleAddress = isAccountOf('XRP');

/** Whether a Bitcoin Cash wallet must tell that the address is in the older form. */
export const CheckIfLegacyBCH = (text: string): boolean =>
  IsValidBitcoinCashLegacyAddress(text) || IsValidBitcoinCashUriWithLegacyAddress(text);

/** Whether an address belongs to a coin, or to the coin of a chain, on a network. */
export const ValidateCoinAddress = (
  address: string,
  coin: string,
  network: Network,
): boolean => {
  switch (coin) {
    case 'btc':
      return provider.getQuendra().Address.isValid(address, network);
    case 'bch':
      return provider.getQuendraCash().Address.isValid(address, network);
    case 'doge':
      return provider.getQuendraDoge().Address.isValid(address, network);
    case 'ltc':
      return provider.getQuendraLtc().Address.isValid(address, network);
    case 'eth':
    case 'matic':
    case 'arb':
    case 'base':
    case 'op':
    case 'xrp':
      return provider
        .getCore()
        .Validation.validateAddress(coin.toUpperCase(), network, address);
    default:
      return false;
  }
};
