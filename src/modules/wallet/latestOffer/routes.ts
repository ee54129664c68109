/** Stands in the signed-out stack, for whom a partner's page sends to look at an offer. */
export type WalletOfferRoutes = { WalletLatestOffer: undefined };
