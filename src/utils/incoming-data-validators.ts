/*
 * Tells which kind of payment target a text is. An ordered table pairs each test with the kind and
 * the title it stands for, and ValidateURI goes down the table until a test passes. Invoice and
 * payment-protocol links come first, then the coins' payment URIs, then bare addresses and last
 * the app's own URI, so the order decides where a text passes several tests.
 */
import {
  IsValidBitcoinAddress,
  IsValidBitcoinCashAddress,
  IsValidDogecoinAddress,
  IsValidEVMAddress,
  IsValidLitecoinAddress,
  IsValidRippleAddress,
} from '@/utils/address-validators';
import {
  IsValidArbUri,
  IsValidBaseUri,
  IsValidBitcoinCashUri,
  IsValidBitcoinCashUriWithLegacyAddress,
  IsValidBitcoinUri,
  IsValidDogecoinUri,
  IsValidEthereumUri,
  IsValidLitecoinUri,
  IsValidMaticUri,
  IsValidNexoraInvoice,
  IsValidNexoraUri,
  IsValidOpUri,
  IsValidPayPro,
  IsValidRippleUri,
} from '@/utils/payment-uri-validators';

/** The kinds of text that name whom to pay. */
export const ValidDataTypes = [
  'BitcoinAddress',
  'BitcoinCashAddress',
  'EVMAddress',
  'RippleAddress',
  'DogecoinAddress',
  'LitecoinAddress',
  'RippleUri',
  'BitcoinUri',
  'BitcoinCashUri',
  'EthereumUri',
  'MaticUri',
  'ArbUri',
  'BaseUri',
  'OpUri',
  'DogecoinUri',
  'LitecoinUri',
  'NexoraUri',
] as const;

/**
 * The two added kinds can be results but are not in ValidDataTypes, so code that looks a result's
 * type up in that list won't find them.
 */
type DataType = (typeof ValidDataTypes)[number] | 'InvoiceUri' | 'PayPro';

export interface UriValidationResult {
  /** The text as it came. */
  data: string;
  type: DataType;
  title: string;
}

/**
 * The test gets the whole text, which is never empty; type and title go into the result when it
 * passes.
 */
type Kind = readonly [isOfKind: (text: string) => boolean, type: DataType, title: string];

/** The first that matches counts. */
const kinds: readonly Kind[] = [
  [IsValidNexoraInvoice, 'InvoiceUri', 'Invoice URL'],
  [IsValidPayPro, 'PayPro', 'Payment URL'],
  [IsValidBitcoinUri, 'BitcoinUri', 'Bitcoin URI'],
  [IsValidBitcoinCashUri, 'BitcoinCashUri', 'Bitcoin Cash URI'],
  [IsValidEthereumUri, 'EthereumUri', 'Ethereum URI'],
  [IsValidMaticUri, 'MaticUri', 'Matic URI'],
  [IsValidArbUri, 'ArbUri', 'Arb URI'],
  [IsValidBaseUri, 'BaseUri', 'Base URI'],
  [IsValidOpUri, 'OpUri', 'Op URI'],
  [IsValidRippleUri, 'RippleUri', 'Ripple URI'],
  [IsValidDogecoinUri, 'DogecoinUri', 'Dogecoin URI'],
  [IsValidLitecoinUri, 'LitecoinUri', 'Litecoin URI'],
  [IsValidBitcoinCashUriWithLegacyAddress, 'BitcoinCashUri', 'Bitcoin Cash URI'],
  [IsValidBitcoinAddress, 'BitcoinAddress', 'Bitcoin Address'],
  [IsValidBitcoinCashAddress, 'BitcoinCashAddress', 'Bitcoin Cash Address'],
  [IsValidEVMAddress, 'EVMAddress', 'EVM Address'],
  [IsValidRippleAddress, 'RippleAddress', 'XRP Address'],
  [IsValidDogecoinAddress, 'DogecoinAddress', 'Doge Address'],
  [IsValidLitecoinAddress, 'LitecoinAddress', 'Litecoin Address'],
  [IsValidNexoraUri, 'NexoraUri', 'Nexora URI'],
];

/** What kind of payment target a text is; nothing when it is none. */
export const ValidateURI = (data?: string): UriValidationResult | undefined => {
  if (!data) return undefined;
  // The legacy address behind "bitcoin:" passes both the Bitcoin test and the later Bitcoin Cash
  // test for legacy addresses; the search stops at the first, which gives BitcoinUri. Behind
  // "bitcoincash:" the Bitcoin test fails, and the later entry gives BitcoinCashUri.
  const kind = kinds.find(([isOfKind]) => isOfKind(data));
  // Without a match, kind is undefined and is returned as it is.
  return kind && {data, type: kind[1], title: kind[2]};
};
