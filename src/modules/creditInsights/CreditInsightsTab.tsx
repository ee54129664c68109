import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsCreditInsightsUser } from '@/core/enrollments/enrollmentSelectors';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useWelcomeOnce } from '@/core/milestones/useWelcomeOnce';
import { useAppSelector } from '@/core/store/hooks';
import { selectChecklistCompletedTask } from '@/core/store/slices/appSelectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetCreditInsightsScoreHistoryQuery,
  useGetCreditScoreIngredientsNewMappingQuery,
  useGetUserCreditScoreSnapshotQuery,
} from '@/domain/creditInsights/creditReportApi';
import { useGetCreditScorePreferenceQuery } from '@/domain/creditInsights/creditScoreApi';
import { ciScoreDate } from '@/domain/creditInsights/scoreHistory';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';
import { BuildCredit } from './BuildCredit';
import { CreditScoreFactors } from './factors/CreditScoreFactors';
import { ScoreReasons } from './factors/ScoreReasons';
import { GetScoreCard } from './GetScoreCard';
import { CreditInsightsChart } from './history/CreditInsightsChart';
import { CreditScoreHistory } from './history/CreditScoreHistory';
import { TradelineFooter } from './report/TradelineFooter';
import './strings';

/** The credit score's page on the credit builder screen. */
export function CreditInsightsTab() {
  const isUser = useAppSelector(selectIsCreditInsightsUser);
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const completedTask = useAppSelector(selectChecklistCompletedTask)?.taskType;
  return (
    <>
      {isUser && ciId ? <Insights ciId={ciId} /> : <GetScoreCard />}
      <ChecklistCompletedTaskModal
        visible={completedTask === 'enroll-in-credit-insights'}
        product="CreditScore"
        testID="credit-insights-task-completed"
      />
    </>
  );
}

const GAUGE_SIZE = 240;
const SMALL_GAUGE_SIZE = 160;

function Insights({ ciId }: { ciId: string }) {
  const { data, isError } = useGetCreditScorePreferenceQuery({ ci_id: ciId });
  const { credit_score: score = 0, credit_score_date: date } = data ?? {};
  const { navigate } = useNavigation();
  useWelcomeOnce('CREDIT_SCORE_FTUX', score > 0, (milestoneId) =>
    navigate('CreditBuilderDetail', { screen: 'CreditScoreFTUX', params: { milestoneId } }),
  );
  return (
    <LoadedContent
      isKnown={data !== undefined}
      hasFailed={isError}
      failedTitle={templateTs1('creditScoreLoadFailed')}
      outdatedText={templateTs1('creditScoreOutdated')}
      skeleton={<ScoreSkeleton />}
      testID="credit-insights-tab"
    >
      <ScoreSummary score={score} date={date} />
      <FactorsPart ciId={ciId} />
      <ScoreReasons ciId={ciId} />
      <BuildCredit />
      <HistoryPart ciId={ciId} score={score} />
      <TradelineFooter />
    </LoadedContent>
  );
}

function ScoreSummary({ score, date }: { score: number; date?: string }) {
  const { navigate } = useNavigation();
  return (
    <Box alignItems="center" marginBottom="l">
      <CreditBuilderScoreGauge
        score={score}
        size={useIsEnlarged() ? SMALL_GAUGE_SIZE : GAUGE_SIZE}
        testID="credit-score-gauge"
      />
      {score > 0 ? null : (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center" margin="m">
          {templateTs1('creditScoreNoScoreText')}
        </Text>
      )}
      {score > 0 && date ? (
        <Text variant="title-xs-regular" color="contentTertiary" testID="credit-score-updated">
          {templateTs1('creditScoreUpdated', { date: ciScoreDate(date) })}
        </Text>
      ) : null}
      <Box marginTop="xs">
        <Link
          label={templateTs1('creditScoreAboutLink')}
          product="CreditScore"
          onPress={() =>
            navigate('CreditBuilderDetail', { screen: 'CreditInsightsVantageScoreInfo' })
          }
          analytics={['CreditScoreAbout']}
          testID="credit-score-about-link"
        />
      </Box>
    </Box>
  );
}

function FactorsPart({ ciId }: { ciId: string }) {
  const snapshot = useGetUserCreditScoreSnapshotQuery({ ci_id: ciId });
  const ingredients = useGetCreditScoreIngredientsNewMappingQuery();
  const failed = [snapshot, ingredients].filter(({ isError, data }) => isError && !data);
  if (failed.length > 0) {
    return (
      <LoadFailedCard
        title={templateTs1('scoreFactorsLoadFailed')}
        testID="credit-score-factors-load-failed"
      />
    );
  }
  return (
    <CreditScoreFactors
      scoreSnapshot={snapshot.data}
      scoreIngredientsData={ingredients.data}
      isLoadingSnapshot={!snapshot.data || !ingredients.data}
    />
  );
}

function HistoryPart({ ciId, score }: { ciId: string; score: number }) {
  const { data, isError } = useGetCreditInsightsScoreHistoryQuery({ ci_id: ciId });
  const { params } = useRoute<RouteProp<CreditBuilderRoutes, 'CreditBuilder'>>();
  const { setParams } =
    useNavigation<NativeStackNavigationProp<CreditBuilderRoutes, 'CreditBuilder'>>();
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('scoreHistoryLoadFailed')}
        testID="credit-history-load-failed"
      />
    );
  }
  if (!data || data.scores.length === 0) return null;
  return (
    <>
      <CreditInsightsChart scoreHistory={data.scores} />
      <CreditScoreHistory
        creditScore={score}
        scoreHistory={data.scores}
        showScoreIncreaseSheet={params?.displayScoreIncreaseSheet ?? false}
        onDismissDisplayScoreIncreaseSheet={() => setParams({ displayScoreIncreaseSheet: false })}
      />
    </>
  );
}

const ScoreSkeleton = () => (
  <Box alignItems="center" gap="l" testID="credit-insights-tab-skeleton">
    <Skeleton width={GAUGE_SIZE} height={GAUGE_SIZE} borderRadius={GAUGE_SIZE / 2} />
    <Skeleton width="100%" height={320} borderRadius={16} />
  </Box>
);
