import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useTriggerTour } from '@/core/popovers/tours';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import {
  useFreeModuleOnTheSequencer,
  useIsItMyTurnOnBalanceSequencer,
} from '@/core/sequencer/turns';
import { getLaunchArgument } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectFeatureShowPopoverTours } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';
import { useBalanceL1Queries } from '../cards/useBalanceL1Queries';

/** For as long as the app runs. */
let lastCustomerToured = '';

/** Shows customers around home when they come back to it, once. The tour hands the turn on. */
export function useHomeFTUXPopovers() {
  const userId = useAppSelector(selectUserId);
  // They signed out since, and the sequence began anew.
  const [wasTouredBefore] = useState(() => lastCustomerToured === userId);
  const isAllowed = getLaunchArgument<boolean>('e2eShouldDisplayPopovers') !== false;
  const mayShow = useAppSelector(selectFeatureShowPopoverTours) && isAllowed && !wasTouredBefore;
  const isMyTurn = useIsItMyTurnOnBalanceSequencer('popovers');
  const isLoaded = useIsHomeReadyForPopovers();
  const isLoadedNow = useLatestRef(isLoaded);
  const [cameToLoadedHome, setCameToLoadedHome] = useState(false);
  useFocusEffect(useCallback(() => setCameToLoadedHome(isLoadedNow.current), [isLoadedNow]));

  const free = useFreeModuleOnTheSequencer({ module: 'popovers', screen: 'Balance' });
  const triggerTour = useTriggerTour();
  const showTour = useEffectEvent(() => {
    if (lastCustomerToured === userId) return;
    lastCustomerToured = userId;
    void triggerTour(PRODUCT_TYPES.VANTU_BANKING);
  });
  useEffect(() => {
    if (!isLoaded || !isMyTurn) return;
    if (mayShow && cameToLoadedHome) showTour();
    // Nobody waits for a tour that comes another time; it takes its turn after them.
    else free();
  }, [isLoaded, isMyTurn, mayShow, cameToLoadedHome, free]);
}

/** Whether the elements that popovers point at have come to rest. */
function useIsHomeReadyForPopovers(): boolean {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const home = useBalanceL1Queries();
  const whoAmI = useGetOnboardingWhoAmIQuery({ user_id: userId }, { skip: !userId });
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !userId || !isBankingActive });
  return !home.isLoading && !whoAmI.isUninitialized && !whoAmI.isLoading && !pockets.isFetching;
}
