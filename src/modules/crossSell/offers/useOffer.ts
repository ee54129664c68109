import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { type LoaderVariant, useLoader } from '@/core/loader/useLoader';
import type { Logger } from '@/core/logger/baseLogger';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { updateDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { crossSellBankingLogger as logger } from '@/domain/crossSell/crossSellLogger';
import type { CrossSellTrigger } from '@/domain/crossSell/entryPoint';
import { useStartDDACrossSell } from '@/domain/crossSell/useStartDDACrossSell';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';

/** What is known of the customer decides the terms shown with an offer, and where it leads. */
export function useDDACrossSellDependencyQueries() {
  const userId = useAppSelector(selectUserId);
  const whoAmI = useGetOnboardingWhoAmIQuery({ user_id: userId }, { skip: !userId });
  const profile = useGetProfileUser();
  return { isLoading: whoAmI.isLoading || profile.isLoading };
}

interface OfferOptions {
  /** What the offer waits for besides what all wait for. */
  isLoading?: boolean;
  loader?: LoaderVariant;
  /** Covers the page while the application starts, so that nobody leaves it halfway. */
  startLoader?: LoaderVariant;
  /** Starts the application where it takes more than that. */
  begin?: () => Promise<void>;
}

/** What every offer of the checking account does: it waits for what it tells, and starts the application. */
export function useOffer(options: OfferOptions = {}) {
  const { isLoading = false, loader = 'opaque', startLoader = 'transparent', begin } = options;
  const dispatch = useAppDispatch();
  const constants = useGetConstantsQuery();
  const dependencies = useDDACrossSellDependencyQueries();
  const isWaiting = constants.isLoading || dependencies.isLoading;
  useLoader({ isLoading: isWaiting || isLoading, variant: loader });

  const [isStarting, setIsStarting] = useState(false);
  const runAlone = useOneAtATime();
  const startDDACrossSell = useStartDDACrossSell();
  const startUnderLoader = useAsyncLoader(begin ?? startDDACrossSell, { variant: startLoader });
  const start = async () => {
    setIsStarting(true);
    try {
      await startUnderLoader();
    } catch (err) {
      logger.error('Unable to start cross sell', { err });
      dispatch(showErrorModal());
    } finally {
      setIsStarting(false);
    }
  };
  return { isWaiting, isStarting, start: () => runAlone(start) };
}

/** Some places open an offer without saying why. The way out needs to know that it was one. */
export function useDefaultEntryPoint(
  trigger: CrossSellTrigger,
  { logger, exitTab }: { logger?: Pick<Logger, 'warn'>; exitTab?: string } = {},
) {
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectDDACrossSellEntryPoint);
  useFocusEffect(
    useCallback(() => {
      if (getEntryPoint()) return;
      logger?.warn('Cross Sell Interstitial was navigated to without any entry point in state');
      dispatch(updateDDACrossSellEntryPoint({ trigger, exitTab }));
    }, [dispatch, getEntryPoint, trigger, logger, exitTab]),
  );
}
