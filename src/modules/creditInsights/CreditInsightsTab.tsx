/*
 * Shows an enrolled customer their credit score with its factors, reasons and history, and offers
 * everyone else a card to get one. Insights draws the page from useScore, which keeps asking for a
 * score that hasn't arrived, for up to a minute. Factors and history each load through a query of
 * their own, so one of them can fail while the rest of the page stands. The history is read in two
 * places with the same argument and so shares one cache entry.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { CREDIT_INSIGHTS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import { together } from '@/core/api/reading';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsCreditInsightsUser } from '@/core/enrollments/enrollmentSelectors';
import { Loaded } from '@/core/layout/Loaded';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useWelcomeOnce } from '@/core/milestones/useWelcomeOnce';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectChecklistCompletedTask } from '@/core/store/slices/appSelectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_MIN_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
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
  // Enrolment alone isn't enough: the queries below need the id too, so whoever lacks either one
  // sees GetScoreCard.
  const isUser = useAppSelector(selectIsCreditInsightsUser);
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  // The modal sits outside the choice between the two pages, so it can appear over either of them.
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

/**
 * Also sets the size of the skeleton, so that the page doesn't jump when the gauge replaces it.
 */
const GAUGE_SIZE = 240;
const SMALL_GAUGE_SIZE = 160;

/**
 * With the limit of one minute in useScore this makes about 15 reads at most: 60 s / 4 s.
 */
const READ_EVERY_MS = 4 * ONE_SEC_IN_MS;

/** The score, which the bureau sends some time after the customer has asked for it. */
function useScore(ciId: string) {
  const dispatch = useAppDispatch();
  // Undefined data means that nothing has been read yet, which is not the same as a reply without
  // a score; hasNone is true just for the latter.
  const query = useGetCreditScorePreferenceQuery({ ci_id: ciId });
  const history = useGetCreditInsightsScoreHistoryQuery({ ci_id: ciId });
  // Set when the minute is over and not set back, so the same mounted page doesn't start waiting
  // again.
  const [isLate, setIsLate] = useState(false);
  const hasNone = query.data !== undefined && query.data.credit_score === undefined;
  // Of whom the bureau knows too little, it has months without a score.
  const mayCome = history.data !== undefined && history.data.scores.at(-1)?.credit_score !== null;
  // Without a score, an empty history still means waiting: at(-1) gives undefined, which is not
  // null. A history ending in a null month gives no wait, and neither does one that hasn't loaded.
  const isAwaited = hasNone && mayCome && !isLate;
  // Same endpoint and argument as the first query, so both share a cache entry and a polled score
  // turns up in query above. The polling needs a hook of its own because its skip depends on what
  // the first one returned.
  useGetCreditScorePreferenceQuery(
    { ci_id: ciId },
    { pollingInterval: READ_EVERY_MS, skip: !isAwaited },
  );
  useEffect(() => {
    // Without this guard the cleanup would be registered for customers who aren't waiting, and the
    // refresh would run for them as well.
    if (!isAwaited) return;
    // Turning late makes isAwaited false, which stops the polling, runs the cleanup below and
    // changes the text under the gauge.
    const timer = setTimeout(() => setIsLate(true), ONE_MIN_IN_MS);
    // Runs when the wait ends in any way: the score came, the minute passed or the page was left.
    // The timer has to go, or it would set state after the wait is over.
    return () => {
      clearTimeout(timer);
      // What explains the score comes with it. Whoever leaves the page finds it elsewhere.
      void readChanged(dispatch, [CREDIT_INSIGHTS_CACHE_TAG]);
    };
  }, [isAwaited, dispatch]);
  return { ...query, isAwaited };
}

function Insights({ ciId }: { ciId: string }) {
  // isAwaited is taken out so that LoadedContent gets the query result without the extra field.
  const { isAwaited, ...query } = useScore(ciId);
  // currentData belongs to the present id, whereas data could still hold the reply for a previous
  // one. A missing score becomes 0, which the whole page reads as "no score".
  const { credit_score: score = 0, credit_score_date: date } = query.currentData ?? {};
  const { navigate } = useNavigation();
  // The condition holds back the welcome screen until there is a score to talk about.
  useWelcomeOnce('CREDIT_SCORE_FTUX', score > 0, (milestoneId) =>
    navigate('CreditBuilderDetail', { screen: 'CreditScoreFTUX', params: { milestoneId } }),
  );
  return (
    <LoadedContent
      query={query}
      failedTitle={templateTs1('creditScoreLoadFailed')}
      outdatedText={templateTs1('creditScoreOutdated')}
      skeleton={<ScoreSkeleton />}
      testID="credit-insights-tab"
    >
      {() => (
        <>
          <ScoreSummary score={score} date={date} isAwaited={isAwaited} />
          <FactorsPart ciId={ciId} />
          <ScoreReasons ciId={ciId} />
          <BuildCredit />
          <HistoryPart ciId={ciId} score={score} />
          <TradelineFooter />
        </>
      )}
    </LoadedContent>
  );
}

type ScoreSummaryProps = { score: number; date?: string; isAwaited: boolean };

/**
 * A score of 0 gets a text in place of the date: one text while it is awaited, another once the
 * wait is over or was pointless. With a score of 655 and a date, the date line shows instead.
 */
function ScoreSummary({ score, date, isAwaited }: ScoreSummaryProps) {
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
          {templateTs1(isAwaited ? 'creditScoreAwaitedText' : 'creditScoreNoScoreText')}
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
  // The factors need both replies, so they are joined into one query. The skeleton is the same
  // component in its loading state, which keeps title and card in place.
  const snapshot = useGetUserCreditScoreSnapshotQuery({ ci_id: ciId });
  const ingredients = useGetCreditScoreIngredientsNewMappingQuery();
  return (
    <Loaded
      query={together(snapshot, ingredients)}
      skeleton={<CreditScoreFactors isLoadingSnapshot />}
      failedTitle={templateTs1('scoreFactorsLoadFailed')}
      failedTestID="credit-score-factors-load-failed"
    >
      {([scoreSnapshot, scoreIngredientsData]) => (
        <CreditScoreFactors
          scoreSnapshot={scoreSnapshot}
          scoreIngredientsData={scoreIngredientsData}
          isLoadingSnapshot={false}
        />
      )}
    </Loaded>
  );
}

function HistoryPart({ ciId, score }: { ciId: string; score: number }) {
  // Reads the entry that useScore has already asked for, so no second request is needed. Without
  // months to show, the chart and the list are both left out.
  const query = useGetCreditInsightsScoreHistoryQuery({ ci_id: ciId });
  const { params } = useRoute<RouteProp<CreditBuilderRoutes, 'CreditBuilder'>>();
  // Dismissing the sheet clears the route parameter that asked for it; otherwise the parameter
  // would stay true and keep asking for the sheet.
  const { setParams } =
    useNavigation<NativeStackNavigationProp<CreditBuilderRoutes, 'CreditBuilder'>>();
  return (
    <Loaded
      query={query}
      skeleton={null}
      failedTitle={templateTs1('scoreHistoryLoadFailed')}
      failedTestID="credit-history-load-failed"
    >
      {({ scores }) =>
        scores.length === 0 ? null : (
          <>
            <CreditInsightsChart scoreHistory={scores} />
            <CreditScoreHistory
              creditScore={score}
              scoreHistory={scores}
              showScoreIncreaseSheet={params?.displayScoreIncreaseSheet ?? false}
              onDismissDisplayScoreIncreaseSheet={() =>
                setParams({ displayScoreIncreaseSheet: false })
              }
            />
          </>
        )
      }
    </Loaded>
  );
}

/**
 * Half the width as radius makes a circle of the gauge's place: 240 / 2 = 120.
 */
const ScoreSkeleton = () => (
  <Box alignItems="center" gap="l" testID="credit-insights-tab-skeleton">
    <Skeleton width={GAUGE_SIZE} height={GAUGE_SIZE} borderRadius={GAUGE_SIZE / 2} />
    <Skeleton width="100%" height={320} borderRadius={16} />
  </Box>
);
