/*
 * Shows the new score after an approval, in one variant for workplace colleagues and one for
 * newcomers in a browser. Both only choose the subtitle, the button and the extra links, and leave
 * the gauge, title and facts to ApprovedPage. That page gets its score from useNewScore, which
 * polls for the enrollment, queries the score once its id is in the store, and stops holding the
 * page back after a fixed time. A score that arrives later still replaces the placeholder while
 * the page is open.
 */
import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { CreditBuilderScoreGauge } from '@/components/creditScore/CreditBuilderScoreGauge';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetCreditScorePreferenceQuery } from '@/domain/creditInsights/creditScoreApi';
import { creditScoreLogger as logger } from '@/domain/creditInsights/creditScoreLogger';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { isIframe } from '@/platform/os';
import type { CreditScoreOnboardingRoutes } from '../routes';
import '../strings';

/**
 * Tied to one route name at a time, so that navigation and route.params have the types of just
 * that screen. The web variant relies on this for its passcodeScreen param.
 */
type Props<Screen extends keyof CreditScoreOnboardingRoutes> = NativeStackScreenProps<
  CreditScoreOnboardingRoutes,
  Screen
>;

/** Shows colleagues whom the workplace product sent their score, and leads them back there, or into the app. */
export function CreditScoreOnboardingCREWLINEApplicationApprovedScreen({
  navigation,
}: Props<'CreditScoreOnboardingCREWLINEApplicationApprovedScreen'>) {
  const leavePartner = useLeavePartner();
  // Inside the partner's iframe the button reports completion to the partner and the store badges
  // lead to the app; elsewhere the button goes on to the passcode.
  const isInPartnersPage = isIframe();
  const testID = 'credit-score-crewline-approved';
  return (
    <ApprovedPage
      subtitle={templateTs1(
        isInPartnersPage ? 'creditScoreApprovedInAppSubtitle' : 'creditScoreApprovedSubtitle',
      )}
      button={
        <Button
          color={getProductButtonColor('CreditScore')}
          analytics={['CreditScoreCrewlineApprovedButton']}
          onPress={() =>
            isInPartnersPage
              ? leavePartner('CROSS_SELL_COMPLETE')
              : navigation.navigate('CreditScoreOnboardingSetPasscodeScreen')
          }
          testID={`${testID}-button`}
        >
          {templateTs1(
            isInPartnersPage ? 'creditScoreCrewlineBackButton' : 'creditScorePasscodeButton',
          )}
        </Button>
      }
      testID={testID}
    >
      <Box alignItems="center">
        <Link
          onPress={() => navigation.navigate('CreditScoreOnboardingVantageScoreInfoScreen')}
          label={templateTs1('creditScoreApprovedAbout')}
          product="CreditScore"
          testID={`${testID}-about`}
        />
      </Box>
      {isInPartnersPage ? <StoreBadges testID={testID} /> : null}
    </ApprovedPage>
  );
}

/** Shows newcomers in a browser their score, and where the app is, before they choose a passcode. */
export function CreditScoreOnboardingWebApplicationApprovedScreen({
  navigation,
  route,
}: Props<'CreditScoreOnboardingWebApplicationApprovedScreen'>) {
  // Which passcode screen follows isn't fixed here: whoever opens this page must pass it as the
  // passcodeScreen param, and the button dispatches a navigation to it.
  const testID = 'credit-score-web-approved';
  return (
    <ApprovedPage
      subtitle={templateTs1('creditScoreApprovedSubtitle')}
      button={
        <Button
          color={getProductButtonColor('CreditScore')}
          analytics={['CreditScoreWebApprovedButton']}
          onPress={() => navigation.dispatch(CommonActions.navigate(route.params.passcodeScreen))}
          testID={`${testID}-button`}
        >
          {templateTs1('creditScorePasscodeButton')}
        </Button>
      }
      testID={testID}
    >
      <StoreBadges testID={testID} />
    </ApprovedPage>
  );
}

interface PageProps {
  subtitle: string;
  /**
   * Built by the caller, since the target, label and analytics differ. It becomes the layout's
   * footer, and is hidden with the rest of the page while the score loads.
   */
  button: ReactNode;
  /** Where else one may go from here. */
  children: ReactNode;
  testID: string;
}

function ApprovedPage({ subtitle, button, children, testID }: PageProps) {
  const { score, isLoading } = useNewScore();
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productCreditScorePrimary' });
  useEndsWaiting();
  // All hooks are called above this line, so that their order stays the same whether the page is
  // loading or not.
  if (isLoading) return null;
  return (
    <ScrollLayout backgroundColor="backgroundSecondary" footer={button} testID={`${testID}-screen`}>
      <Box alignItems="center" marginVertical="m">
        <CreditBuilderScoreGauge score={score} size={240} testID={`${testID}-gauge`} />
      </Box>
      <PageTitle
        alignCenter
        title={templateTs1(score > 0 ? 'creditScoreApprovedTitle' : 'creditScoreDelayedTitle')}
        subtitle={subtitle}
        testID={`${testID}-header`}
      />
      <Box gap="l" marginVertical="l">
        <RibbonOffer
          RibbonInfoData={[
            {
              header: templateTs1('creditScoreFactCost'),
              subHeader: templateTs1('creditScoreFactCostLabel'),
            },
            {
              header: templateTs1('creditScoreFactUpdates'),
              subHeader: templateTs1('creditScoreFactUpdatesLabel'),
            },
            {
              header: templateTs1('creditScoreFactHarm'),
              subHeader: templateTs1('creditScoreFactHarmLabel'),
            },
          ]}
        />
        {children}
      </Box>
    </ScrollLayout>
  );
}

/** Nobody is kept for longer: the score is granted, and shows as soon as it's there. */
const LONGEST_WAIT_MS = 10 * ONE_SEC_IN_MS;

/** It is there a little after the approval. */
function useNewScore() {
  // Its result must keep the same identity between renders. As a dependency of the effect below, a
  // new function would restart both the poll and the timer.
  const awaitEnrollment = usePollForEnrollment({ enrollment: 'vantu_credit_insights', logger });
  // Only ever goes from true to false, so once the wait is given up the loader doesn't come back.
  const [isPatient, setIsPatient] = useState(true);
  useEffect(() => {
    const giveUp = () => setIsPatient(false);
    const timer = setTimeout(giveUp, LONGEST_WAIT_MS);
    // Only a failed poll ends the wait early. A successful one doesn't, because the score itself
    // must still be fetched, and the page would otherwise show 0 for a moment.
    awaitEnrollment().catch(giveUp);
    // Stops the timer when the page is left, so it doesn't fire for a page that is gone.
    return () => clearTimeout(timer);
  }, [awaitEnrollment]);
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  // Skipped while the id is empty; as soon as the store has one, the query runs by itself.
  const { data, isError } = useGetCreditScorePreferenceQuery({ ci_id: ciId }, { skip: !ciId });
  // Data or a query error ends the loading at once, otherwise the timer does. With data after 3
  // seconds the page appears then, not after 10. With none after 10 it appears with 0 and the
  // delayed title, and data at 12 seconds replaces both.
  return { score: data?.credit_score ?? 0, isLoading: isPatient && !data && !isError };
}
