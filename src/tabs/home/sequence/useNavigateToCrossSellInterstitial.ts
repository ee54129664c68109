import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import {
  useFreeModuleOnTheSequencer,
  useIsItMyTurnOnBalanceSequencer,
} from '@/core/sequencer/turns';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { makeSelectAppFeatureExperience } from '@/core/store/slices/appSelectors';
import { disableAppFeatureExperience } from '@/core/store/slices/appSlice';
import { selectUserFeatures } from '@/domain/bankingUser/bankingFeatureSelectors';
import { type BankingFeatureKey, userFeatureIsAvailable } from '@/domain/bankingUser/featureKeys';
import { useBankingL1Queries } from '@/domain/home/productL1Queries';
import { hasSettled } from './useOpenOnBalance';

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
      // However the customer leaves the offer, it has been made.
      dispatch(disableAppFeatureExperience({ name: EXPERIENCE }));
      openOffer();
    },
    onDisabled: free,
    onFeatureInapplicable: free,
  });
}

type Experience = {
  featureName: string;
  /** The account's switch that allows it. */
  userFeatureFlag: BankingFeatureKey;
  onEnabled: () => void;
  /** Also for one that was never switched on. */
  onDisabled: () => void;
  onFeatureInapplicable: () => void;
  skip: boolean;
};

/** Runs the one callback that fits, as soon as that can be told and the screen is in view. */
function useAppFeatureExperience(experience: Experience) {
  const { featureName, userFeatureFlag, skip } = experience;
  const selectExperience = makeSelectAppFeatureExperience(featureName);
  const isEnabled = useAppSelector((state) => selectExperience(state).enabled);
  const isKnown = hasSettled(useBankingL1Queries(), useAppSelector(selectIsBankingActiveUser));
  const isApplicable = useAppSelector((state) =>
    userFeatureIsAvailable(selectUserFeatures(state)?.[userFeatureFlag]),
  );
  const latest = useLatestRef(experience);
  useFocusEffect(
    useCallback(() => {
      if (skip || (isEnabled && !isKnown)) return;
      const { onEnabled, onDisabled, onFeatureInapplicable } = latest.current;
      if (!isEnabled) onDisabled();
      else if (isApplicable) onEnabled();
      else onFeatureInapplicable();
    }, [skip, isEnabled, isKnown, isApplicable, latest]),
  );
}
