import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { CircularSegmentProgress } from 'vantu-ui/molecules/progress/CircularSegmentProgress';
import type { RingSegment } from 'vantu-ui/molecules/progress/ringArcs';

export const SPEND_COLOR = 'productCashPrimary';
export const SAVE_COLOR = 'productCashExtraLight';
const BACKGROUND_COLOR = 'backgroundQuaternary';

/** The ring that shows how much of the money is for spending and how much is saved. */
export function BankingCardComplication(balances: RingBalances) {
  const { name, progress } = useBankingCardComplicationProgress(balances);
  if (name === 'Save' || name === 'Spend') {
    const color = name === 'Save' ? SAVE_COLOR : SPEND_COLOR;
    return <CircularProgress progress={progress} color={color} size="withoutContainer" />;
  }
  const segments: RingSegment[] =
    progress === undefined
      ? [
          {
            color: BACKGROUND_COLOR,
            progress: 1,
            testID: 'banking-balance-card-background-segment',
          },
        ]
      : [
          { color: SPEND_COLOR, progress, testID: 'banking-balance-card-spend-segment' },
          {
            color: SAVE_COLOR,
            progress: 1 - progress,
            testID: 'banking-balance-card-save-segment',
          },
        ];
  return <CircularSegmentProgress segments={segments} size="withoutContainer" />;
}

export type RingBalances = { spendBalance?: number; saveBalance?: number; totalBalance?: number };

/** How the money is split; `progress` is the share that can be spent. */
type RingProgress =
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
