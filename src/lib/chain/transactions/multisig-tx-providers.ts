import type {AtomicAmount} from '@/lib/chain/atomic-amount';
import type {AbiValue} from '@/lib/chain/evm/abi';
import {contractAt, type FunctionName} from '@/lib/chain/evm/contract';
import {MultisigAbi} from '@/lib/chain/evm/multisig-abi';
import {
  ETHTxProvider,
  type EvmTxProvider,
  MATICTxProvider,
  onlyRecipient,
} from '@/lib/chain/transactions/evm-tx-providers';
import type {CreateOptions, Recipient} from '@/lib/chain/transactions/provider';

interface Wallet {
  multisigContractAddress: string;
}

interface Rules {
  requiredConfirmations: AtomicAmount;
  /** What one owner may spend in a day without asking the others. */
  dailyLimit: AtomicAmount;
}

interface NewOwner {
  newOwnerAddress: string;
}

interface Submitted {
  transactionId: AtomicAmount;
}

type WalletFunction = FunctionName<(typeof MultisigAbi)[number]>;

const getMultisigContract = (address: string) => contractAt(address, MultisigAbi);

const call = (
  {multisigContractAddress}: Wallet,
  name: WalletFunction,
  ...values: AbiValue[]
): string => getMultisigContract(multisigContractAddress).encodeCall(name, ...values);

/** Asks the owners to let the wallet pay the recipient, or call the contract that is there. */
const submit = (wallet: Wallet, {address, amount}: Recipient, data?: string): string =>
  call(wallet, 'submitTransaction', address, amount, data ?? '');

/** Only the wallet itself may change its owners and rules, so they vote on that as well. */
const submitToItself = (
  wallet: Wallet,
  name: WalletFunction,
  ...values: AbiValue[]
): string =>
  submit(
    wallet,
    {address: wallet.multisigContractAddress, amount: '0'},
    call(wallet, name, ...values),
  );

/** For wallets that live in a contract with several owners, on the chain of the given provider. */
const multisigTxProvider = (ChainTxProvider: new () => EvmTxProvider) =>
  class extends ChainTxProvider {
    readonly getMultisigContract = getMultisigContract;

    /** Always a call of the wallet's contract, which pays the recipients itself. */
    override create(options: CreateOptions): string {
      const {multisigContractAddress} = options;
      if (!multisigContractAddress) {
        throw new Error("Expected the address of the wallet's contract");
      }
      return super.create({
        ...options,
        recipients: [{address: multisigContractAddress, amount: '0'}],
      });
    }

    instantiateEncodeData(
      options: Rules & {
        addresses: readonly string[];
        /** The factory that makes the wallets. */
        multisigGnosisContractAddress: string;
      },
    ): string {
      return getMultisigContract(options.multisigGnosisContractAddress).encodeCall(
        'create',
        options.addresses,
        options.requiredConfirmations,
        options.dailyLimit,
      );
    }

    addOwnerEncodeData(options: Wallet & NewOwner): string {
      return submitToItself(options, 'addOwner', options.newOwnerAddress);
    }

    /** The owner to remove has the same name here as the one to add. */
    removeOwnerEncodeData(options: Wallet & NewOwner): string {
      return submitToItself(options, 'removeOwner', options.newOwnerAddress);
    }

    replaceOwnerEncodeData(
      options: Wallet & NewOwner & {oldOwnerAddress: string},
    ): string {
      const {oldOwnerAddress, newOwnerAddress} = options;
      return submitToItself(options, 'replaceOwner', oldOwnerAddress, newOwnerAddress);
    }

    changeRequirementEncodedData(
      options: Wallet & Pick<Rules, 'requiredConfirmations'>,
    ): string {
      return submitToItself(options, 'changeRequirement', options.requiredConfirmations);
    }

    changeDailyLimitEncodedData(options: Wallet & Pick<Rules, 'dailyLimit'>): string {
      return submitToItself(options, 'changeDailyLimit', options.dailyLimit);
    }

    confirmTransactionEncodeData(options: Wallet & Submitted): string {
      return call(options, 'confirmTransaction', options.transactionId);
    }

    revokeConfirmationEncodeData(options: Wallet & Submitted): string {
      return call(options, 'revokeConfirmation', options.transactionId);
    }

    executeTransactionEncodeData(options: Wallet & Submitted): string {
      return call(options, 'executeTransaction', options.transactionId);
    }

    submitEncodeData(
      options: Wallet & Pick<CreateOptions, 'recipients' | 'data'>,
    ): string {
      return submit(options, onlyRecipient(options.recipients), options.data);
    }
  };

export const ETHMULTISIGTxProvider = multisigTxProvider(ETHTxProvider);
export const MATICMULTISIGTxProvider = multisigTxProvider(MATICTxProvider);
