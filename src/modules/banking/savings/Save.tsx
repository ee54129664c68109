import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import { selectChecklistCompletedTask } from '@/core/app/appSelectors';
import { BulletinBoard } from '@/core/bulletins/BulletinBoard';
import { useAppSelector } from '@/core/store/hooks';
import { shouldShowCBSetAsideFundsCelebration } from '@/domain/creditBuilder/creditBuilderSlice';
import { GoalList } from './GoalList';
import { PocketList } from './PocketList';
import { SaveBulletin } from './SaveBulletin';
import { SavingsBalance } from './SavingsBalance';
import { SetGoalCell } from './SetGoalCell';
import { useCreditBuilderSetAsideFundsCelebration } from './useCreditBuilderSetAsideFundsCelebration';

type SaveProps = { scrollViewRef?: RefObject<ScrollViewInstance | null> };

/** The savings tab. */
export function Save({ scrollViewRef }: SaveProps) {
  const isFocused = useIsFocused();
  const completedTask = useAppSelector(selectChecklistCompletedTask);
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

function useCelebrateFundsSetAside(isFocused: boolean, onClosePress: () => void) {
  const isDue = useAppSelector(shouldShowCBSetAsideFundsCelebration);
  const showCelebration = useCreditBuilderSetAsideFundsCelebration(onClosePress);
  const celebrate = useEffectEvent(showCelebration);
  useEffect(() => {
    if (isFocused && isDue) celebrate();
  }, [isFocused, isDue]);
}
