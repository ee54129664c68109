/*
 * Finishes a successful merge: it drops what is left of the application, goes to the home screen
 * and then starts the tour of the points. The tour hook is exported too, for a sign-in that does
 * its own navigation.
 */
import { useContext } from 'react';
import { PopoverContext } from 'vantu-ui/organisms/popover/PopoverProvider';
import { baseLogger } from '@/core/logger/baseLogger';
import { clearProductIntent } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { clearCreditScoreOnboardingApplication } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { exitFromInAppCrossSell } from '@/domain/onboarding/useExitOnboarding';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';

const logger = baseLogger.extend('Account Recovery');

/** Ends the flow on the home screen of the account that remains. */
export function useAccountRecoveryMergeComplete() {
  const navigation = useAccountRecoveryNavigation();
  const dispatch = useAppDispatch();
  const showPoints = useAccountRecoveryMergedPopover();

  return async (): Promise<void> => {
    // Both clean-ups stand before the try, so the application is gone from the store even when the
    // navigation below fails.
    dispatch(clearProductIntent());
    dispatch(clearCreditScoreOnboardingApplication());
    try {
      // If this throws, the tour isn't scheduled and the customer sees the error modal instead;
      // the caller's promise still resolves.
      exitFromInAppCrossSell(navigation);
      showPoints();
    } catch (error) {
      logger.error('Failed to navigate to home post merge complete', { error });
      dispatch(showErrorModal());
    }
  };
}

const nothing = () => {};

/** Shows the customer their points, which stand on other tabs than home: as soon as they open one. */
export function useAccountRecoveryMergedPopover() {
  const startTour = useImperativeStartPopoverTour();
  return () => {
    // Nothing cancels this timer, so the tour still starts when the screen that called for it has
    // gone in the meantime.
    setTimeout(
      () =>
        startTour({
          tourPopovers: ['points-pill'],
          isPatient: true,
          onCompleteTour: nothing,
          onCloseTour: nothing,
          onDismissTour: nothing,
          onRemindLater: nothing,
        }),
      HALF_SEC_IN_MS,
    );
  };
}

const useImperativeStartPopoverTour = () => useContext(PopoverContext).startTour;
