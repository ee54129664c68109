/*
 * Ends the workplace onboarding with the new score on a gauge. useNewScore first polls for the
 * enrollment, whose id in the store then lets the score query run; until both are through, a
 * loader covers an empty page. The same page serves two places: inside a partner's iframe the
 * button hands control back to the partner, elsewhere it opens the passcode screen. A missing
 * score doesn't block the way on, but only changes the title.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditScorePreferenceQuery } from '@/domain/creditInsights/creditScoreApi';
import { creditScoreLogger as logger } from '@/domain/creditInsights/creditScoreLogger';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { isIframe } from '@/platform/os';
import type { CreditScoreOnboardingRoutes } from '../routes';
import '../strings';

type Props = NativeStackScreenProps<
  CreditScoreOnboardingRoutes,
  'CreditScoreOnboardingCREWLINEApplicationApprovedScreen'
>;

/**
 * Prefix of the test ids on this page, such as 'credit-score-crewline-approved-button'.
 */
const TEST_ID = 'credit-score-crewline-approved';

/** Shows colleagues whom the workplace product sent their score, and leads them back there, or into the app. */
export function CreditScoreOnboardingCREWLINEApplicationApprovedScreen({ navigation }: Props) {
  const { score, isLoading } = useNewScore();
  const leavePartner = useLeavePartner();
  // Decides the button's target and label, the subtitle and whether the store badges show. These
  // belong together, so a change to one case should be checked in all four.
  const isInPartnersPage = isIframe();
  const headerHeight = useHeaderHeight();
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productCreditScorePrimary' });
  // Stands below all the hooks, because returning before one of them would change their order
  // between renders.
  if (isLoading) return null;
  return (
    <ScrollLayout
      headerHeight={headerHeight}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color={getProductButtonColor('CreditScore')}
          analytics={['CreditScoreCrewlineApprovedButton']}
          onPress={() =>
            isInPartnersPage
              ? leavePartner('CROSS_SELL_COMPLETE')
              : navigation.navigate('CreditScoreOnboardingSetPasscodeScreen')
          }
          testID={`${TEST_ID}-button`}
        >
          {templateTs1(
            isInPartnersPage
              ? 'creditScoreCrewlineBackButton'
              : 'creditScoreCrewlinePasscodeButton',
          )}
        </Button>
      }
      testID={`${TEST_ID}-screen`}
    >
      <Box alignItems="center" marginVertical="m">
        <CreditBuilderScoreGauge score={score} size={240} testID={`${TEST_ID}-gauge`} />
      </Box>
      <PageTitle
        alignCenter
        title={templateTs1(score > 0 ? 'creditScoreApprovedTitle' : 'creditScoreDelayedTitle')}
        subtitle={templateTs1(
          isInPartnersPage ? 'creditScoreApprovedInAppSubtitle' : 'creditScoreApprovedSubtitle',
        )}
        testID={`${TEST_ID}-header`}
      />
      <Box alignItems="center" marginVertical="s">
        <Link
          onPress={() => navigation.navigate('CreditScoreOnboardingVantageScoreInfoScreen')}
          label={templateTs1('creditScoreApprovedAbout')}
          product="CreditScore"
          testID={`${TEST_ID}-about`}
        />
      </Box>
      {isInPartnersPage ? (
        <Box marginTop="m">
          <StoreBadges testID={TEST_ID} />
        </Box>
      ) : null}
    </ScrollLayout>
  );
}

/** It is there a little after the approval. Whoever waits in vain goes on without it. */
function useNewScore() {
  const awaitEnrollment = usePollForEnrollment({ enrollment: 'vantu_credit_insights', logger });
  // Starts as true so that the first render already counts as loading. Otherwise the page would
  // flash up with a score of 0 and the title for a delayed one.
  const [isWaiting, setIsWaiting] = useState(true);
  // Success and failure end the wait alike: the catch swallows a failed poll, and finally then
  // clears the flag. The polling function is a dependency, so it has to keep its identity between
  // renders, or the poll would start anew.
  useEffect(() => {
    awaitEnrollment()
      .catch(() => {})
      .finally(() => setIsWaiting(false));
  }, [awaitEnrollment]);
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  // Without an id the query is skipped and doesn't count as loading, which is why isWaiting has to
  // cover the time before the id is there.
  const { data, isLoading } = useGetCreditScorePreferenceQuery({ ci_id: ciId }, { skip: !ciId });
  // 0 stands for no score yet, also after a failed query. A score of 712 gives the approved title,
  // while 0 > 0 is false and gives the delayed one.
  return { score: data?.credit_score ?? 0, isLoading: isWaiting || isLoading };
}
