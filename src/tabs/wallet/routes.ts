export type WalletTabRoutes = {
  WalletLanding:
    | {
        /** A card that was added just now, which may take a moment to be listed. */
        cardIdToPoll?: string;
        /** Dollars that a register was paid just now. */
        transactionAmount?: number;
      }
    | undefined;
};
