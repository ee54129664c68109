/** How the customer came back from the screens of the firm that links banks. */
export type BankLinkingOutcome =
  | {
      type: 'success';
      publicToken: string;
      institution: { name: string };
      /** Those that the customer chose; `mask` is the last digits of the number. */
      accounts: { id: string; mask: string; subtype: string }[];
    }
  | { type: 'exit'; errorCode?: string; errorMessage?: string };

export const NO_SERVICE = {
  type: 'exit',
  errorCode: 'NO_BANK_LINKING_SERVICE',
  errorMessage: 'This build has no bank-linking service',
} satisfies BankLinkingOutcome;

/** A step of the customer there. */
export type BankLinkingEvent = {
  name: string;
  exitStatus?: string;
  errorCode?: string;
  errorMessage?: string;
};

export type BankLinkingSession = {
  /** Opens one session only. */
  linkToken: string;
  onEvent: (event: BankLinkingEvent) => void;
};
