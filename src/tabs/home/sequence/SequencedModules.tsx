import { useNavigation } from '@react-navigation/native';
import { landOn } from '@/core/navigation/landOn';
import { useAnniversaryHandler } from '@/tabs/discover/activation/useAnniversaryHandler';
import { useCampaignOffers } from './useCampaignOffers';
import { useDelayedNavigateToCrossSellInterstitial } from './useDelayedNavigateToCrossSellInterstitial';
import { useHomeFTUXPopovers } from './useHomeFTUXPopovers';
import { useNavigateToCreditCardFTUX } from './useNavigateToCreditCardFTUX';
import { useNavigateToCrossSellInterstitial } from './useNavigateToCrossSellInterstitial';
import { useNavigateToDelinquentLoanAlert } from './useNavigateToDelinquentLoanAlert';
import { useNavigateToShareableBoostInterstitial } from './useNavigateToShareableBoostInterstitial';
import { useShowPostOnboardingCrossSell } from './useShowPostOnboardingCrossSell';
import { useValueShowcaseToast } from './useValueShowcaseToast';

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
  useCongratulate();
  useNavigateToShareableBoostInterstitial();
  useValueShowcaseToast();
  useCampaignOffers();
  return null;
}

/** On a birthday, or after another year with the account. */
function useCongratulate() {
  const navigation = useNavigation();
  useAnniversaryHandler('Balance', ({ offerId: tileSheetId }) =>
    landOn(navigation, {
      name: 'Landing',
      params: { screen: 'VantuUpsTab', params: { screen: 'Discover', params: { tileSheetId } } },
    }),
  );
}
