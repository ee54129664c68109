import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDetailedCreditScoreHistoryQuery } from '@/domain/creditInsights/creditReportApi';
import type { DetailedScoreHistory } from '@/domain/creditInsights/endpoints';
import { parseDetailedScoreDate } from '@/domain/creditInsights/scoreHistory';
import { TradelineMissing, TradelineSkeleton } from '../report/tradelineCells';
import '../strings';

type DetailedScoreHistoryListProps = { creditScore?: number; showScoreIncreaseSheet: boolean };

/** Every score, the latest first, with what moved it. */
export function DetailedScoreHistoryList(props: DetailedScoreHistoryListProps) {
  const { creditScore, showScoreIncreaseSheet } = props;
  const ci_id = useAppSelector(selectCreditInsightsId) ?? '';
  const query = useGetDetailedCreditScoreHistoryQuery({ ci_id }, { skip: !ci_id });
  const change = query.currentData?.entries[0]?.change ?? 0;
  return (
    <ActionSheetScrollLayout testID="credit-score-history-action-sheet">
      {creditScore ? (
        <Box alignItems="center" paddingVertical="m">
          <Text variant="title-4x-bold">{`${creditScore}`}</Text>
          {showScoreIncreaseSheet && change > 0 ? (
            <Text variant="title-s-medium" color="accentG" testID="credit-score-increase">
              {templateTs1('creditScoreIncreasePoints', { change })}
            </Text>
          ) : null}
        </Box>
      ) : null}
      <Loaded
        query={query}
        skeleton={<TradelineSkeleton />}
        failedTitle={templateTs1('scoreHistoryLoadFailed')}
        failedTestID="score-history-load-failed"
      >
        {({ entries }) =>
          entries.length === 0 ? (
            <TradelineMissing />
          ) : (
            entries.map((entry, index) => (
              <ScoreCell key={entry.date} entry={entry} isLast={index === entries.length - 1} />
            ))
          )
        }
      </Loaded>
    </ActionSheetScrollLayout>
  );
}

type ScoreCellProps = { entry: DetailedScoreHistory['entries'][number]; isLast: boolean };

const ScoreCell = ({ entry, isLast }: ScoreCellProps) => {
  const { date, credit_score, change = 0, reason } = entry;
  return (
    <SmallCell
      leftColumnPrimaryLabel={parseDetailedScoreDate(date)}
      leftColumnSecondaryLabel={reason}
      multilineSecondaryLabel
      rightColumnPrimaryLabel={`${credit_score}`}
      RightColumnSecondary={
        change === 0 ? undefined : (
          <Text variant="title-xs-medium" color={change > 0 ? 'accentG' : 'contentTertiary'}>
            {change > 0 ? `+${change}` : `−${-change}`}
          </Text>
        )
      }
      chevron={false}
      borderBottom={!isLast}
      testID="score-history-cell"
    />
  );
};
