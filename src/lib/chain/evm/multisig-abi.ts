/** The functions of a multi-signature wallet contract, and `create` of the factory that makes one. */
export const MultisigAbi = [
  'create(address[],uint256,uint256)',
  'addOwner(address)',
  'removeOwner(address)',
  'replaceOwner(address,address)',
  'changeRequirement(uint256)',
  'changeDailyLimit(uint256)',
  'confirmTransaction(uint256)',
  'revokeConfirmation(uint256)',
  'executeTransaction(uint256)',
  'submitTransaction(address,uint256,bytes)',
] as const;
