import { useEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ScoreHistory } from '@/domain/creditInsights/endpoints';
import { getValidCreditScores } from '@/domain/creditInsights/scoreHistory';
import { DetailedScoreHistoryList } from './DetailedScoreHistoryList';
import '../strings';

type CreditScoreHistoryProps = {
  creditScore?: number;
  scoreHistory: ScoreHistory['scores'];
  /** The customer came to see that the score went up. */
  showScoreIncreaseSheet: boolean;
  onDismissDisplayScoreIncreaseSheet: () => void;
};

/** Leads to every score there was, and what moved it. */
export function CreditScoreHistory(props: CreditScoreHistoryProps) {
  const { creditScore, scoreHistory, showScoreIncreaseSheet, onDismissDisplayScoreIncreaseSheet } =
    props;
  const { actionSheetRef, openSheet } = useSheet();
  useEffect(() => {
    if (showScoreIncreaseSheet) openSheet();
  }, [showScoreIncreaseSheet, openSheet]);
  const isShort = showScoreIncreaseSheet || getValidCreditScores(scoreHistory) === 1;
  return (
    <>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        justifyContent="center"
        gap="tiny"
        marginVertical="m"
      >
        <Text variant="title-xs-regular" color="contentTertiary">
          {templateTs1('creditScoreHistoryLinkPrefix')}
        </Text>
        <Link
          label={templateTs1('creditScoreHistoryLinkTitle')}
          variant="title-xs-medium"
          product="CreditScore"
          onPress={openSheet}
          testID="score-history-link"
        />
      </Box>
      <ActionSheet
        actionSheetRef={actionSheetRef}
        headerText={
          showScoreIncreaseSheet
            ? templateTs1('creditScoreIncreaseUpdateTitle')
            : templateTs1('creditScoreHistoryActionSheetHeader')
        }
        snapPoints={isShort ? ['57%', '87%'] : ['87%']}
        onDismiss={onDismissDisplayScoreIncreaseSheet}
        analytics={['CreditInsightsScoreHistoryActionSheet']}
        testID="credit-history-action-sheet"
      >
        <DetailedScoreHistoryList
          creditScore={creditScore}
          showScoreIncreaseSheet={showScoreIncreaseSheet}
        />
      </ActionSheet>
    </>
  );
}
