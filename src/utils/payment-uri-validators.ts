import {BASE_NEXORA_URLS} from '@/constants/config';
import {QwcProvider} from '@/lib/wallet-client/provider';
import {ExtractNexoraUriAddress} from '@/utils/payment-uri-helpers';
import {SanitizeUri} from '@/utils/sanitize-uri';

const provider = QwcProvider.getInstance();

const companyHost = BASE_NEXORA_URLS.livenet.replace(/^https?:\/\/|\/.*/g, '');
// With the slash, so that no host passes that only begins like the company's.
const invoiceSites = ['', 'www.', 'link.'].flatMap(kind =>
  ['', 'test.', 'staging.'].map(stage => `https://${kind}${stage}${companyHost}/`),
);

const isInvoiceLink =
  (path: RegExp) =>
  (text = ''): boolean =>
    invoiceSites.some(
      site => text.startsWith(site) && path.test(text.slice(site.length)),
    );

/** The web page of an invoice. */
export const IsNexoraInvoiceWebUrl = isInvoiceLink(/^invoice\?\w/);

/** The short link to an invoice. */
export const IsValidNexoraInvoice = isInvoiceLink(/^i\/\w/);

const payPro =
  /^(?:nexora|bitcoin|bitcoincash|bchtest|bchreg|ethereum|ripple|matic|arb|base|op|dogecoin|litecoin)?:\?r=[\w+]/;

/** A payment URI that only says where to fetch the payment request. */
export const IsValidPayPro = (text = ''): boolean => payPro.test(SanitizeUri(text));

const isUriOf =
  (chain: string) =>
  (text: string): boolean =>
    provider.getCore().Validation.validateUri(chain, SanitizeUri(text));

export const IsValidBitcoinUri = isUriOf('BTC');
export const IsValidBitcoinCashUri = isUriOf('BCH');
export const IsValidDogecoinUri = isUriOf('DOGE');
export const IsValidLitecoinUri = isUriOf('LTC');
export const IsValidEthereumUri = isUriOf('ETH');
export const IsValidMaticUri = isUriOf('MATIC');
export const IsValidArbUri = isUriOf('ARB');
export const IsValidBaseUri = isUriOf('BASE');
export const IsValidOpUri = isUriOf('OP');
export const IsValidRippleUri = isUriOf('XRP');

/** A Bitcoin Cash URI with an address in the older form, which is also Bitcoin's. */
export const IsValidBitcoinCashUriWithLegacyAddress = (text: string): boolean =>
  IsValidBitcoinUri(text.replace(/^(?:bitcoincash|bchtest|bchreg):/, 'bitcoin:'));

const hasParameter = (query: string, name: string): boolean =>
  // A phone takes minutes over a long row of "+", which stand for blanks.
  Boolean(new URLSearchParams(query.replaceAll('+', ' ')).get(name));

/** The app's own URI: names a wallet, or an address together with its coin. */
export const IsValidNexoraUri = (text = ''): boolean => {
  const uri = SanitizeUri(text);
  if (!uri.startsWith('nexora:')) return false;
  const [, walletQuery] = /^nexora:(?:\/\/)?wallet\?(.*)/s.exec(uri) ?? [];
  if (walletQuery !== undefined && hasParameter(walletQuery, 'walletId')) return true;
  const address = ExtractNexoraUriAddress(uri);
  return address !== '' && hasParameter(uri.replace(`nexora:${address}`, ''), 'coin');
};
