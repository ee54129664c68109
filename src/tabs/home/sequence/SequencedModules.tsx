import { useNavigateToCreditCardFTUX } from '../interstitials/useNavigateToCreditCardFTUX';
import { useNavigateToShareableBoostInterstitial } from '../interstitials/useNavigateToShareableBoostInterstitial';
import { useDelayedNavigateToCrossSellInterstitial } from './cashPlus/useDelayedNavigateToCrossSellInterstitial';
import { useNavigateToDelinquentLoanAlert } from './delinquentLoan/useNavigateToDelinquentLoanAlert';
import { useNavigateToCrossSellInterstitial } from './directDeposit/useNavigateToCrossSellInterstitial';
import { useHomeFTUXPopovers } from './popovers/useHomeFTUXPopovers';
import { useShowPostOnboardingCrossSell } from './postOnboarding/useShowPostOnboardingCrossSell';
import { useValueShowcaseToast } from './toasts/useValueShowcaseToast';
import { usePassTurn } from './usePassTurn';

/**
 * Who may interrupt the customer on the home screen, in the order of their turns. Each hands its turn
 * on by itself, once it has shown or finds nothing to show.
 */
export function SequencedModules() {
  useNavigateToDelinquentLoanAlert();
  useNavigateToCrossSellInterstitial();
  useDelayedNavigateToCrossSellInterstitial();
  useShowPostOnboardingCrossSell({ screen: 'Balance', isReady: true });
  useNavigateToCreditCardFTUX();
  useHomeFTUXPopovers();
  usePassTurn('celebrations');
  useNavigateToShareableBoostInterstitial();
  useValueShowcaseToast();
  return null;
}
