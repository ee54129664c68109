import { disableAppFeatureExperience } from '@/core/app/appSlice';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import {
  useFreeModuleOnTheSequencer,
  useIsItMyTurnOnBalanceSequencer,
} from '@/core/sequencer/useSequencer';
import { useAppDispatch } from '@/core/store/hooks';
import { useAppFeatureExperience } from './useAppFeatureExperience';

/** Switched on when a customer has just signed up for a checking account. */
const EXPERIENCE = 'ONBOARDING_DD_INTERSTITIAL_CROSS_SELL';
const MODULE = 'cross-sell-interstitial';

/** Offers new customers to have their pay sent to the account, once. */
export function useNavigateToCrossSellInterstitial() {
  const dispatch = useAppDispatch();
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(MODULE);
  const free = useFreeModuleOnTheSequencer({ module: MODULE, screen: 'Balance' });
  const openOffer = useOpenRoute('CrossSell', { screen: 'DirectDepositInterstitialCrossSell' });
  useAppFeatureExperience({
    featureName: EXPERIENCE,
    userFeatureFlag: 'show_dd_onboarding_interstitial',
    skip: !isMyTurn,
    onEnabled: () => {
      if (!openOffer) return free();
      // However the customer leaves the offer, it has been made.
      dispatch(disableAppFeatureExperience({ name: EXPERIENCE }));
      openOffer();
    },
    onDisabled: free,
    onFeatureInapplicable: free,
  });
}
