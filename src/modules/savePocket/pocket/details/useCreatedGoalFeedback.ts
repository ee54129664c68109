/*
 * Reacts to the goalCreated flag in the store, which both starts the celebration lookup and, once
 * cleared, ends the feedback. If the celebration shows, the flag is cleared at once; if there is
 * none to show, the caller gets a visible modal and clears the flag through dismiss.
 */
import { useEffect, useState } from 'react';
import { getConfettiColorFromId } from '@/components/accountIcons/GoalIcon';
import { useCelebration } from '@/core/celebrations/useCelebration';
import { useCelebrationByNameQuery } from '@/core/celebrations/useCelebrationByNameQuery';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectSavingsGoalState } from '@/core/store/slices/appSelectors';
import { clearSavingsGoalStatus } from '@/core/store/slices/appSlice';
import type { BankingPocket } from '@/domain/banking/endpoints';

/** Celebrates the customer's first goal; any other new one is for the caller to praise. */
export function useCreatedGoalFeedback({ pocket }: { pocket?: BankingPocket }) {
  const dispatch = useAppDispatch();
  const isCreated = useAppSelector(selectSavingsGoalState).goalCreated === true;
  const { showFromMilestone } = useCelebration();
  const lookup = useCelebrationByNameQuery({ name: 'GOALS_FIRST_SAVINGS_GOAL', skip: !isCreated });
  const { celebration, celebrationStatus, isSkipped, isPolling } = lookup;
  const [hasNoCelebration, setHasNoCelebration] = useState(false);
  // Read through a ref so that a new showFromMilestone or another colour does not run the effect
  // again and celebrate twice.
  const latest = useLatestRef({ showFromMilestone, color: pocket?.pocket_icon_config?.color });

  useEffect(() => {
    if (!isCreated) return;
    if (isSkipped) return setHasNoCelebration(true);
    // Still undecided while polling, so neither the modal nor the celebration shows; the effect
    // runs again when one of these values changes.
    if (isPolling || !celebration || celebrationStatus === 'MIN_APP_VERSION') return;
    const isShown = latest.current.showFromMilestone({
      milestone: celebration,
      testID: 'first-savings-goal-celebration',
      customParams: { confettiType: getConfettiColorFromId(latest.current.color) ?? 'azure' },
    });
    if (isShown) dispatch(clearSavingsGoalStatus());
    else setHasNoCelebration(true);
  }, [isCreated, isSkipped, isPolling, celebration, celebrationStatus, dispatch, latest]);

  // hasNoCelebration is never set back, so it is the cleared flag that hides the modal.
  return {
    createdModalVisible: hasNoCelebration && isCreated,
    dismiss: () => void dispatch(clearSavingsGoalStatus()),
  };
}
