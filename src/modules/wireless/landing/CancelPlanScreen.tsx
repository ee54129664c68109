import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { explainFailure } from '@/core/api/explainFailure';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { unlessHeld } from '@/core/loader/useHoldPage';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessSubscription } from '@/domain/wireless/endpoints';
import { isPaidBack, isPaidFor, livePortingOf } from '@/domain/wireless/planStage';
import { useCancelSubscription } from '@/domain/wireless/subscriptionCommands';
import { useGetSubscriptionQuery } from '@/domain/wireless/wirelessApi';
import { RestorePlanButton } from '../payments/RestorePlanButton';
import type { WirelessNavigation } from '../routes';
import './cancelStrings';
import './strings';

const TEST_ID = 'cancel-plan-screen';

/** Says what canceling means before it is done, and that it is done afterwards. */
export function CancelPlanScreen({ navigation }: { navigation: WirelessNavigation }) {
  const dispatch = useAppDispatch();
  const { run } = useUninterrupted();
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const { currentData: subscription, isError } = useGetSubscriptionQuery(
    wirelessId ? { wirelessId } : skipToken,
  );
  const { cancelWirelessSubscription, isLoading } = useCancelSubscription();
  const isCanceled = Boolean(subscription?.canceled_at);

  const cancel = () =>
    run(async () => {
      try {
        await cancelWirelessSubscription();
      } catch (error) {
        dispatch(
          showErrorModal({
            ...explainFailure(error, templateTs1('wirelessThing'), {
              headerText: templateTs1('wirelessCancelPlanErrorHeader'),
              subheaderText: templateTs1('wirelessCancelPlanErrorBody'),
            }),
            buttonText: templateTs1('gotIt'),
            product: 'Wireless',
            icon: 'GenericWarningTriangle',
          }),
        );
      }
    });

  return (
    <Confirmation
      // The answer is heard like a page of its own.
      key={isCanceled ? 'answer' : 'question'}
      icon={isCanceled ? 'GenericCheckCircle' : 'GenericWarningTriangle'}
      product="Wireless"
      title={templateTs1(isCanceled ? 'wirelessPlanCanceledTitle' : 'wirelessCancelPlanTitle')}
      subtitle={subscription && explain(subscription)}
      footer={
        isCanceled ? (
          <>
            <Button
              color="productWireless"
              // Who left while the plan is restored wouldn't hear what that has cost.
              onPress={unlessHeld(() => navigation.popTo('WirelessLanding'))}
              analytics={['WirelessPlanCanceledDoneButton']}
              testID={`${TEST_ID}-done`}
            >
              {templateTs1('done')}
            </Button>
            <Box marginTop="s">
              <RestorePlanButton subscription={subscription} navigation={navigation} />
            </Box>
          </>
        ) : (
          <>
            <Button
              color="productWireless"
              onPress={navigation.goBack}
              disabled={isLoading}
              analytics={['WirelessKeepPlanButton']}
              testID={`${TEST_ID}-keep`}
            >
              {templateTs1('wirelessCancelPlanKeepButton')}
            </Button>
            <Button
              variant="tertiary"
              color="productWireless"
              onPress={cancel}
              disabled={!subscription}
              loading={isLoading}
              analytics={['WirelessCancelPlanButton']}
              testID={`${TEST_ID}-cancel`}
            >
              {templateTs1('wirelessCancelPlanButton')}
            </Button>
          </>
        )
      }
      testID={TEST_ID}
    >
      {isError && !subscription ? (
        <LoadFailedCard
          title={templateTs1('wirelessLandingLoadFailed')}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
    </Confirmation>
  );
}

/** What becomes of the line and its number, and of what was paid for it. */
function explain(subscription: WirelessSubscription): string {
  const { canceled_at, current_period, ended_at, phone_number, porting } = subscription;
  const texts = {
    date:
      toDateFormatInLocalTimezone(current_period?.end ?? '', 'lt_month_sn_day') ||
      templateTs1('wirelessPlanRestoredEndDatePlaceholder'),
    phoneNumber:
      formatPhoneNumberForDisplay(phone_number ?? porting?.phoneNumber ?? '') ||
      templateTs1('wirelessCancelPlanYourNumber'),
  };
  const isToCome = !phone_number && livePortingOf(porting) !== undefined;
  if (isPaidBack(subscription)) {
    if (canceled_at) {
      return templateTs1(
        isToCome ? 'wirelessPlanCanceledNumberStays' : 'wirelessPlanCanceledRefunded',
        texts,
      );
    }
    if (isToCome) return templateTs1('wirelessCancelPlanNumberStays', texts);
    return templateTs1(
      phone_number ? 'wirelessCancelPlanRefundSim' : 'wirelessCancelPlanRefund',
      texts,
    );
  }
  const isOver = ended_at || !isPaidFor(subscription);
  if (canceled_at) {
    return templateTs1(isOver ? 'wirelessPlanCanceledEnded' : 'wirelessPlanCanceledUntil', texts);
  }
  return templateTs1(isOver ? 'wirelessCancelPlanOverdue' : 'wirelessCancelPlanUntil', texts);
}
