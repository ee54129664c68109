import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { CircularSegmentProgress } from 'vantu-ui/molecules/progress/CircularSegmentProgress';
import type { RingSegment } from 'vantu-ui/molecules/progress/ringArcs';
import { BACKGROUND_COLOR, SAVE_COLOR, SPEND_COLOR } from './ringColors';
import { type RingBalances, useBankingCardComplicationProgress } from './ringProgress';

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
