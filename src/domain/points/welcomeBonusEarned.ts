import type { WalletWelcomeBonus } from './endpoints';

/** The points that a purchase has just earned; nothing while it didn't reach what the bonus asks for. */
export function getPointsEarned(
  bonus: WalletWelcomeBonus | undefined,
  dollars: number,
): number | undefined {
  const threshold = bonus?.spend_threshold;
  if (threshold === undefined || dollars < threshold) return undefined;
  return bonus?.payout_details?.amount || undefined;
}
