import {QuendraLibLtc} from '@/lib/chain/bitcoin/libraries';
import {BTCTxProvider} from '@/lib/chain/transactions/btc-tx-provider';

export class LTCTxProvider extends BTCTxProvider {
  override readonly lib = QuendraLibLtc;
}
