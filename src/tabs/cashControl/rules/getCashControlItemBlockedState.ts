import { exhaustiveMatchingGuard } from '@/core/errors/exhaustiveMatchingGuard';
import {
  CASH_CONTROL_IDS,
  CASH_CONTROL_IDS_BLOCKED_EXCLUDE_LIST,
  type CashControlItemId,
} from '@/domain/cashControl/cashControlIds';

type Situation = {
  id: CashControlItemId;
  isBankingFeatureAvailable: boolean;
  isDownstateEnabled: boolean;
  /** The emergency switch that stops all moving of money. */
  isMoneyMovementUIFeaturesBlocked: boolean;
};

/** Whether an item looks, and is, out of use. */
export function getCashControlItemBlockedState(situation: Situation) {
  const { id, isBankingFeatureAvailable, ...switches } = situation;
  if (!CASH_CONTROL_IDS.includes(id)) exhaustiveMatchingGuard(id as never);
  const isStopped =
    switches.isMoneyMovementUIFeaturesBlocked &&
    !CASH_CONTROL_IDS_BLOCKED_EXCLUDE_LIST.includes(id);
  const isBlocked = isStopped || !isBankingFeatureAvailable;
  return { styleBlocked: isBlocked, pressBlocked: isBlocked, ...switches };
}
