import type {Network} from '@/constants/constants';
import {SUPPORTED_COINS} from '@/constants/supported-currencies';
import {QwcProvider} from '@/lib/wallet-client/provider';
import {IsValidBitcoinCashUriWithLegacyAddress} from '@/utils/payment-uri-validators';

const provider = QwcProvider.getInstance();

const isAddressOf =
  (chain: string, ...networks: Network[]) =>
  (text: string): boolean =>
    networks.some(network =>
      provider.getCore().Validation.validateAddress(chain, network, text),
    );

export const IsValidBitcoinAddress = isAddressOf('BTC', 'livenet', 'testnet');
export const IsValidBitcoinCashAddress = isAddressOf(
  'BCH',
  'livenet',
  'testnet',
  'regtest',
);
/** Bitcoin Cash addresses in the older form look like Bitcoin's. */
export const IsValidBitcoinCashLegacyAddress = isAddressOf(
  'BTC',
  'livenet',
  'testnet',
  'regtest',
);
export const IsValidDogecoinAddress = isAddressOf('DOGE', 'livenet', 'testnet');
export const IsValidLitecoinAddress = isAddressOf('LTC', 'livenet', 'testnet');

// Accounts have the same address on every EVM chain and network.
export const IsValidEVMAddress = isAddressOf('ETH', 'livenet');
export const IsValidEthereumAddress = IsValidEVMAddress;
export const IsValidMaticAddress = IsValidEVMAddress;
export const IsValidArbAddress = IsValidEVMAddress;
export const IsValidBaseAddress = IsValidEVMAddress;
export const IsValidOpAddress = IsValidEVMAddress;
export const IsValidRippleAddress = isAddressOf('XRP', 'livenet');

/** Whether a Bitcoin Cash wallet must tell that the address is in the older form. */
export const CheckIfLegacyBCH = (text: string): boolean =>
  IsValidBitcoinCashLegacyAddress(text) || IsValidBitcoinCashUriWithLegacyAddress(text);

/** Whether an address belongs to a coin, or to the coin of a chain, on a network. */
export const ValidateCoinAddress = (
  address: string,
  coin: string,
  network: Network,
): boolean => SUPPORTED_COINS.includes(coin) && isAddressOf(coin, network)(address);
