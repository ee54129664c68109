export type RingBalances = { spendBalance?: number; saveBalance?: number; totalBalance?: number };

/** How the money is split; `progress` is the share that can be spent. */
export type RingProgress =
  | { name: 'AddMoney'; progress?: undefined }
  | { name: 'Save' | 'Spend' | 'Split'; progress: number };

/** For the ring of the banking card. */
export function useBankingCardComplicationProgress(balances: RingBalances): RingProgress {
  const { spendBalance, saveBalance, totalBalance } = balances;
  if (spendBalance === undefined || saveBalance === undefined || totalBalance === undefined) {
    return { name: 'AddMoney' };
  }
  // An account that is overdrawn as a whole has nothing to split.
  if (totalBalance <= 0) return { name: 'AddMoney' };
  if (spendBalance === 0) return { name: 'Save', progress: 1 };
  if (saveBalance === 0) return { name: 'Spend', progress: 1 };
  return { name: 'Split', progress: Math.min(Math.max(spendBalance / totalBalance, 0), 1) };
}
