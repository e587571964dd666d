/*
 * Runs the inherited payment code on the Dogecoin library alone.
 */
import {QuendraLibDoge} from '@/lib/chain/bitcoin/libraries';
import {BTCTxProvider} from '@/lib/chain/transactions/btc-tx-provider';

export class DOGETxProvider extends BTCTxProvider {
  override readonly lib = QuendraLibDoge;
}
