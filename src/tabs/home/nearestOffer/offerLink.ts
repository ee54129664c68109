import { canBeHandledByApp } from '@/core/links/canBeHandledByApp';

const OFFER_PATH = '/link/rewards/upside-offer';

export const linkToOffer = (offerId: string) => `${OFFER_PATH}?id=${encodeURIComponent(offerId)}`;

/** Nobody is reminded of an offer that the app has no screen for. */
export const canOpenOffers = () => canBeHandledByApp(OFFER_PATH);
