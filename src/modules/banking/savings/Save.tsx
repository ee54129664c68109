/*
 * Lays out the savings tab and runs its two congratulations, both held back until the tab is in
 * focus. For money put aside, a flag in the store leads to a dialog, the flag is cleared, and
 * closing the dialog scrolls to the end of the goals. A new goal shows a modal instead, driven by
 * the completed checklist task.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { BulletinBoard } from '@/components/BulletinBoard';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import { useCelebration } from '@/core/celebrations/useCelebration';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectChecklistCompletedTask } from '@/core/store/slices/appSelectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  setShowSetAsideFundsSavingGoalCelebration,
  shouldShowCBSetAsideFundsCelebration,
} from '@/domain/creditBuilder/creditBuilderSlice';
import { GoalList } from './GoalList';
import { PocketList } from './PocketList';
import { SaveBulletin } from './SaveBulletin';
import { SavingsBalance } from './SavingsBalance';
import { SetGoalCell } from './SetGoalCell';
import '../strings';

type SaveProps = { scrollViewRef?: RefObject<ScrollViewInstance | null> };

/** The savings tab. */
export function Save({ scrollViewRef }: SaveProps) {
  const isFocused = useIsFocused();
  const completedTask = useAppSelector(selectChecklistCompletedTask);
  // A ref, since the position is needed at closing time and a new layout need not render the tab
  // again.
  const belowGoals = useRef(0);
  useCelebrateFundsSetAside(isFocused, () =>
    scrollViewRef?.current?.scrollTo({ y: belowGoals.current, animated: true }),
  );
  return (
    <>
      <Box testID="save-screen">
        <BulletinBoard name="save" product="Savings" testID="save-bulletin-board" />
        <SaveBulletin testID="save-bulletin" />
        <SavingsBalance />
        <PocketList />
        <Box
          onLayout={({ nativeEvent: { layout } }) => {
            // The lower edge of the goals: y 400 and height 250 give 650. The y counts from the
            // enclosing Box, so the scroll target relies on that Box starting at the top of the
            // scrolled content.
            belowGoals.current = layout.y + layout.height;
          }}
        >
          <GoalList />
        </Box>
        <SetGoalCell />
      </Box>
      <ChecklistCompletedTaskModal
        visible={completedTask?.taskType === 'create-savings-goal' && isFocused}
        product="Cash"
        testID="savings-checklist-completed-task-modal"
      />
    </>
  );
}

/**
 * Focus and flag may come in either order; the effect runs on a change of either and acts when
 * both are true.
 */
function useCelebrateFundsSetAside(isFocused: boolean, onClosePress: () => void) {
  const isDue = useAppSelector(shouldShowCBSetAsideFundsCelebration);
  const showCelebration = useCreditBuilderSetAsideFundsCelebration(onClosePress);
  // Gives the effect the latest handler without making it a dependency. The handler is a new
  // function on each render and would otherwise run the effect each time.
  const celebrate = useEffectEvent(showCelebration);
  useEffect(() => {
    if (isFocused && isDue) celebrate();
  }, [isFocused, isDue]);
}

const EVENT_NAME = 'CREDIT_BUILDER_SET_ASIDE_FUNDS_COMPLETED';

/** Congratulates once on the money put aside for credit builder. */
function useCreditBuilderSetAsideFundsCelebration(onClosePress: () => void) {
  const { show } = useCelebration();
  const dispatch = useAppDispatch();
  return () => {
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
    // Clearing the flag is what keeps the next return to the tab from celebrating again.
    dispatch(setShowSetAsideFundsSavingGoalCelebration(false));
  };
}
