/*
 * Shows the shared offer page, set up for the newcomer's stack.
 */
import { OfferPage } from '../offer/offerPage/OfferPage';

export const CreditCardOnboardingOfferScreen = () => (
  <OfferPage stack="CreditCardOnboarding" testID="credit-card" />
);
