/**
 * The records are stored whole as the wallet kit delivers them; these are the fields that
 * the app reads. Chains are written "eip155:137", accounts "eip155:137:0x...".
 */
interface PeerMetadata {
  name: string;
  url: string;
  icons: string[];
}

/** What a decentralised app asks for on a family of chains. */
export interface WCV2ProposalNamespace {
  chains?: string[];
  methods: string[];
  events: string[];
}

/** What a session grants on a family of chains. */
export interface WCV2SessionNamespace extends WCV2ProposalNamespace {
  accounts: string[];
}

export interface WCV2ProposalParams {
  id: number;
  pairingTopic: string;
  relays: {protocol: string}[];
  proposer: {metadata: PeerMetadata};
  /** By the family's key, "eip155". */
  requiredNamespaces: Record<string, WCV2ProposalNamespace>;
  optionalNamespaces: Record<string, WCV2ProposalNamespace>;
}

export interface WCV2Proposal {
  id: number;
  params: WCV2ProposalParams;
}

export interface WCV2Session {
  /** The key of the session everywhere in the app. */
  topic: string;
  /** Always built from `accounts` and `chains`. */
  namespaces: Record<string, WCV2SessionNamespace>;
  requiredNamespaces: Record<string, WCV2ProposalNamespace>;
  optionalNamespaces?: Record<string, WCV2ProposalNamespace>;
  peer: {metadata: PeerMetadata};
  pairingTopic: string;
  /** The proposal as it was approved. */
  proposalParams: WCV2ProposalParams;
  accounts: string[];
  chains: string[];
}

export interface WCV2Request {
  id: number;
  /** The topic of the session that it came over. */
  topic: string;
  params: {
    chainId: string;
    /** `params` is what the decentralised app sent, unchecked. */
    request: {method: string; params: unknown};
  };
  /** When it arrived, in milliseconds since the epoch. */
  createdOn: number;
}

export interface WalletConnectV2State {
  /** The proposal that waits for the user's answer. */
  proposal: WCV2Proposal | undefined;
  /** In the order of their approval. */
  sessions: WCV2Session[];
  /** Those that wait for an answer, in the order of their arrival. */
  requests: WCV2Request[];
}
