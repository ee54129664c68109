import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isDifferenceValid,
  type LifetimeToastMessage,
} from '@/domain/rewards/valueShowcase/toastRules';
import './strings';

/** Points are told whole, or to one decimal. */
export function getPointsToastMessage({
  difference,
}: {
  difference: number;
}): LifetimeToastMessage {
  if (!isDifferenceValid({ difference })) return {};
  const amount = difference.toLocaleString('en-US', {
    minimumFractionDigits: Number.isInteger(difference) ? 0 : 1,
    maximumFractionDigits: 1,
  });
  return { message: templateTs1('lifetimeRewardsPointsToast', { amount }) };
}
