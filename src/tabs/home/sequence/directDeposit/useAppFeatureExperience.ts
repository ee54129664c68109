/*
 * Turns a switchable app experience and the account's feature flag into one callback out of three.
 * Selectors supply the state, hasSettled tells whether the banking data is in, and a focus effect
 * makes the choice. It runs again on each return to the screen and whenever a deciding value
 * changes, so the callbacks must bear repeated calls.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { makeSelectAppFeatureExperience } from '@/core/app/makeSelectAppFeatureExperience';
import { selectUserFeatures } from '@/core/bankingUser/bankingFeatureSelectors';
import type { BankingFeatureKey } from '@/core/bankingUser/featureKeys';
import { userFeatureIsAvailable } from '@/core/bankingUser/userFeatureIsAvailable';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingL1Queries } from '@/domain/l1Queries/useBankingL1Queries';
import { hasSettled } from '../hasSettled';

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
export function useAppFeatureExperience(experience: Experience) {
  const { featureName, userFeatureFlag, skip } = experience;
  const selectExperience = makeSelectAppFeatureExperience(featureName);
  const isEnabled = useAppSelector((state) => selectExperience(state).enabled);
  const isKnown = hasSettled(useBankingL1Queries(), useAppSelector(selectIsBankingActiveUser));
  const isApplicable = useAppSelector((state) =>
    userFeatureIsAvailable(selectUserFeatures(state)?.[userFeatureFlag]),
  );
  // Callers may pass new callbacks with each render; through the ref the effect gets the latest
  // ones without running again for them.
  const latest = useLatestRef(experience);
  useFocusEffect(
    useCallback(() => {
      // A disabled experience needs no account data and is dealt with at once. An enabled one
      // waits, because a flag that hasn't loaded could pass for an inapplicable one.
      if (skip || (isEnabled && !isKnown)) return;
      const { onEnabled, onDisabled, onFeatureInapplicable } = latest.current;
      if (!isEnabled) onDisabled();
      else if (isApplicable) onEnabled();
      else onFeatureInapplicable();
    }, [skip, isEnabled, isKnown, isApplicable, latest]),
  );
}
