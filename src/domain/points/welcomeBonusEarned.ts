import { readDate } from '@/core/dates/readDate';
import { getTrueTime } from '@/core/time/backEndTime';
import type { WalletWelcomeBonus } from './endpoints';

/** The back end may go on listing a bonus that nobody gets any more. */
export const hasEnded = ({ end_time_utc: end }: Pick<WalletWelcomeBonus, 'end_time_utc'>) =>
  end ? readDate(end).getTime() <= getTrueTime() : false;

/** The points that a purchase has just earned; nothing while it didn't reach what the bonus asks for. */
export function getPointsEarned(
  bonus: WalletWelcomeBonus | undefined,
  dollars: number,
): number | undefined {
  const threshold = bonus?.spend_threshold;
  if (!bonus || threshold === undefined || dollars < threshold || hasEnded(bonus)) return undefined;
  return bonus.payout_details?.amount || undefined;
}
