import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { BulletinBoard } from '@/components/BulletinBoard';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { Loaded } from '@/core/layout/Loaded';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WIRELESS_API_SOURCES, type WirelessSubscription } from '@/domain/wireless/endpoints';
import { getPlanStage } from '@/domain/wireless/planStage';
import { getWirelessTimelineItems } from '@/domain/wireless/timeline';
import { useGetSubscriptionQuery, useGetWirelessPlanQuery } from '@/domain/wireless/wirelessApi';
import { getWirelessSubscriptionViewState } from '@/domain/wireless/wirelessPlanCard';
import { PlanNotice } from '../payments/PlanNotice';
import { useGigsConnectSession } from '../porting/useGigsConnectSession';
import type { WirelessNavigation } from '../routes';
import { CheckoutLoader } from '../signUp/CheckoutLoader';
import { WirelessPlanCard } from '../WirelessPlanCard';
import {
  WirelessDetailsCard,
  WirelessHelpCard,
  WirelessManageCard,
  type WirelessManageItem,
  WirelessTimelineCard,
} from './cards';
import { getDetailsItems, getTimelineButtons } from './landingItems';
import { useTakeNewNumber } from './useTakeNewNumber';
import './strings';

const TEST_ID = 'wireless-landing-screen';

interface Props {
  navigation: WirelessNavigation;
}

/** The home of a customer's phone plan. */
export function WirelessLandingScreen({ navigation }: Props) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const query = useGetSubscriptionQuery(wirelessId ? { wirelessId } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return (
    <ScrollLayout enableRefresh onRefresh={query.refetch} product="Wireless" testID={TEST_ID}>
      <BulletinBoard name="wireless" product="Wireless" testID={`${TEST_ID}-bulletin-board`} />
      <Loaded
        query={query}
        skeleton={
          <>
            <Skeleton height={150} borderRadius={16} marginVertical="m" />
            <Skeleton height={220} borderRadius={16} marginBottom="m" />
          </>
        }
        failedTitle={templateTs1('wirelessLandingLoadFailed')}
        failedTestID={`${TEST_ID}-load-failed`}
      >
        {(subscription) => <Plan subscription={subscription} navigation={navigation} />}
      </Loaded>
    </ScrollLayout>
  );
}

type PlanProps = Props & { subscription: WirelessSubscription };

function Plan({ subscription, navigation }: PlanProps) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId) ?? '';
  const { currentData: plan } = useGetWirelessPlanQuery({
    wirelessId,
    source: WIRELESS_API_SOURCES.LANDING,
  });
  const [isAsking, setIsAsking] = useState(false);
  const { navigateToGigsConnect } = useGigsConnectSession(navigation);
  const { takeNewNumber, isWaiting } = useTakeNewNumber(wirelessId);
  const { status } = getWirelessSubscriptionViewState(subscription);
  const buttons = getTimelineButtons(subscription, status, {
    navigation,
    wirelessId,
    correctTransfer: () => navigateToGigsConnect(subscription),
    askForNewNumber: () => setIsAsking(true),
  });
  const stage = getPlanStage(subscription);
  const isConnected =
    ['active', 'overdue', 'canceled', 'ended'].includes(stage) ||
    // Whatever holds the line up, its eSIM is in the phone.
    (stage === 'unknown' && Boolean(subscription.sim_installed_at));
  const details = getDetailsItems(subscription, status);
  return (
    <>
      <WirelessPlanCard variant="landing" subscription={subscription} availablePlan={plan} />
      <PlanNotice subscription={subscription} navigation={navigation} />
      {isConnected && buttons.length === 0 ? null : (
        <WirelessTimelineCard
          items={getWirelessTimelineItems(subscription)}
          buttons={buttons}
          testID={TEST_ID}
        />
      )}
      {details.length > 0 ? <WirelessDetailsCard items={details} testID={TEST_ID} /> : null}
      <WirelessManageCard items={getManageItems(navigation, subscription)} testID={TEST_ID} />
      <WirelessHelpCard
        onHelpCenterPress={() => openUrlInBrowser(config.VANTU_HELP_URL)}
        onCancelPlanPress={() => navigation.navigate('CancelPlan')}
        showCancelPlanDisclaimer={!subscription.canceled_at && !subscription.ended_at}
        testID={TEST_ID}
      />
      <ConfirmDialogModal
        isVisible={isAsking}
        header={templateTs1('wirelessNewNumberTitle')}
        primaryBody={templateTs1('wirelessNewNumberText', {
          phoneNumber: formatPhoneNumberForDisplay(subscription.porting?.phoneNumber ?? ''),
        })}
        confirmButtonText={templateTs1('wirelessNewNumberConfirm')}
        onConfirmPress={() => {
          setIsAsking(false);
          takeNewNumber();
        }}
        cancelButtonText={templateTs1('wirelessNewNumberKeep')}
        onCancelPress={() => setIsAsking(false)}
        onRequestClose={() => setIsAsking(false)}
        product="Wireless"
        testID={`${TEST_ID}-new-number-dialog`}
      />
      <CheckoutLoader visible={isWaiting} />
    </>
  );
}

function getManageItems(
  navigation: WirelessNavigation,
  { phone_number, ended_at }: WirelessSubscription,
): WirelessManageItem[] {
  const payments: WirelessManageItem = {
    testID: `${TEST_ID}-payments`,
    label: templateTs1('wirelessManagePayments'),
    iconName: 'CashControlRecurring',
    onPress: () => navigation.navigate('Payments'),
  };
  const benefits: WirelessManageItem = {
    testID: `${TEST_ID}-benefits`,
    label: templateTs1('wirelessManageBenefits'),
    iconName: 'GenericCellular',
    onPress: () => navigation.navigate('PlanBenefits'),
  };
  const portOut: WirelessManageItem = {
    testID: `${TEST_ID}-port-out`,
    label: templateTs1('wirelessManagePortOut'),
    iconName: 'GenericPhone',
    onPress: () => navigation.navigate('PortingInformation'),
  };
  // Only a number that the line still has can leave it.
  return phone_number && !ended_at ? [payments, benefits, portOut] : [payments, benefits];
}
