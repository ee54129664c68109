/*
 * Returns a function that opens the celebration dialog and then clears the flag in the store that
 * asks for it. Nothing is shown until the caller runs that function.
 */
import { useCelebration } from '@/core/celebrations/useCelebration';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { setShowSetAsideFundsSavingGoalCelebration } from '@/domain/creditBuilder/creditBuilderSlice';
import '../strings';

/**
 * Shared by the dialog's event name and the button's analytics, so both report the same event.
 */
const EVENT_NAME = 'CREDIT_BUILDER_SET_ASIDE_FUNDS_COMPLETED';

/** Congratulates once on the money put aside for credit builder. */
export function useCreditBuilderSetAsideFundsCelebration(onClosePress: () => void) {
  const { show } = useCelebration();
  const dispatch = useAppDispatch();
  return () => {
    // Closing the dialog and pressing its main button both run onClosePress, so the caller handles
    // leaving in one place.
    show({
      dialogContent: {
        title: templateTs1('creditBuilderSetAsideFundsCelebrationTitle'),
        body: templateTs1('creditBuilderSetAsideFundsCelebrationSubTitle'),
        mainButton: templateTs1('done'),
        mainButtonAnalytics: [
          'CelebratoryScreenCTA',
          { CelebratoryEvent: EVENT_NAME, CelebratoryScreenButton: 'Done' },
        ],
        product: 'CreditBuilder',
        onClosePress,
        onMainButtonPress: onClosePress,
        testID: 'credit-builder-set-aside-funds-celebration',
      },
      eventName: EVENT_NAME,
      showConfetti: true,
      confettiType: 'pink',
    });
    // Cleared as soon as the dialog is requested, not when it is closed, so the flag doesn't ask
    // for it a second time.
    dispatch(setShowSetAsideFundsSavingGoalCelebration(false));
  };
}
