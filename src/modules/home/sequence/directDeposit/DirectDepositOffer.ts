import { disableAppFeatureExperience } from '@/core/app/appSlice';
import { makeSelectAppFeatureExperience } from '@/core/app/makeSelectAppFeatureExperience';
import { selectFeatureShowDirectDepositOnboarding } from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useBankingL1Queries } from '../../firstLevel/useBankingL1Queries';
import { useOpenOnBalance } from '../../interstitials/useOpenOnBalance';
import { hasSettled } from '../hasSettled';

/** Switched on when a customer has just signed up for a checking account. */
const EXPERIENCE = { name: 'ONBOARDING_DD_INTERSTITIAL_CROSS_SELL' };

const selectExperience = makeSelectAppFeatureExperience(EXPERIENCE.name);

/** Offers new customers to have their pay sent to the account, once. */
export function DirectDepositOffer() {
  const dispatch = useAppDispatch();
  const isKnown = hasSettled(useBankingL1Queries(), useAppSelector(selectIsBankingActiveUser));
  const { enabled } = useAppSelector(selectExperience);
  const isApplicable = useAppSelector(selectFeatureShowDirectDepositOnboarding);
  const openOffer = useOpenRoute('CrossSell', { screen: 'DirectDepositInterstitialCrossSell' });
  useOpenOnBalance({
    module: 'cross-sell-interstitial',
    isReady: !enabled || isKnown,
    isDue: enabled && isApplicable && openOffer !== undefined,
    open: () => {
      // However the customer leaves the offer, it has been made.
      dispatch(disableAppFeatureExperience(EXPERIENCE));
      openOffer?.();
    },
  });
  return null;
}
