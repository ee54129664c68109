import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect, useRef } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { WIRELESS_API_SOURCES, type WirelessSubscription } from '@/domain/wireless/endpoints';
import { getPlanStage } from '@/domain/wireless/planStage';
import { useWirelessCheckoutQuote } from '@/domain/wireless/useWirelessCheckoutQuote';
import { useGetSubscriptionQuery, useGetWirelessPlanQuery } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import {
  BackupPaymentMethodBottomSheet,
  type BackupSheetHandle,
} from './BackupPaymentMethodBottomSheet';
import { PaymentActivityCard, PaymentDetailsCard, PaymentMethodCard } from './cards';
import { PlanNotice } from './PlanNotice';
import { transformPaymentsData } from './transformPaymentsData';
import './backupStrings';
import './strings';

const TEST_ID = 'wireless-payments-screen';

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['Payments'] };
}

/** What the plan costs and what pays for it. */
export function PaymentsScreen({ navigation, route: { params } }: Props) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const subscriptionRead = useGetSubscriptionQuery(wirelessId ? { wirelessId } : skipToken);
  const planRead = useGetWirelessPlanQuery(
    wirelessId ? { wirelessId, source: WIRELESS_API_SOURCES.PAYMENTS } : skipToken,
  );
  const cardsRead = useGetWalletCardsQuery({ includeRemoved: false });
  const missing = [subscriptionRead, planRead, cardsRead].filter(({ currentData }) => !currentData);
  const failed = missing.filter(({ isError }) => isError);
  const { currentData: subscription } = subscriptionRead;
  const { currentData: { cards = [] } = {} } = cardsRead;
  const { pocket } = useWirelessCheckoutQuote(wirelessId);
  const toast = useToast();

  const device = subscription?.backup_device;
  const activeCard = cards.find(({ card_id }) => card_id === device?.financial_device_id);
  const { paymentDetails, paymentMethod } = transformPaymentsData(
    pocket?.available_balance,
    subscription,
    planRead.currentData,
    device,
    activeCard,
  );

  const sheet = useRef<BackupSheetHandle>(null);
  const openSheet = () => sheet.current?.present();
  const { showBackupPaymentMethodBottomSheet: isBackFromCard, newBackupPaymentCardId: cardId } =
    params ?? {};
  useEffect(() => {
    if (!isBackFromCard || !subscription) return;
    sheet.current?.present({ cardId });
    navigation.setParams({
      showBackupPaymentMethodBottomSheet: undefined,
      newBackupPaymentCardId: undefined,
    });
  }, [isBackFromCard, cardId, subscription, navigation]);

  return (
    <ScrollLayout testID={TEST_ID}>
      <PageTitle title={templateTs1('wirelessPaymentsTitle')} />
      {subscription ? (
        <Box marginTop="m">
          <PlanNotice subscription={subscription} navigation={navigation} />
          <PaymentDetailsCard
            data={paymentDetails}
            dateLabel={getDateLabel(subscription)}
            testID={`${TEST_ID}-payment-details`}
          />
          {cardsRead.currentData ? (
            <PaymentMethodCard
              data={paymentMethod}
              onAddBackupPayment={openSheet}
              onEditBackupPayment={openSheet}
              testID={`${TEST_ID}-payment-method`}
            />
          ) : null}
          <PaymentActivityCard
            onPress={() => navigation.navigate('PaymentActivity')}
            testID={`${TEST_ID}-payment-activity`}
          />
        </Box>
      ) : null}
      {failed.length > 0 ? (
        <LoadFailedCard
          title={templateTs1(
            subscription && planRead.currentData
              ? 'wirelessBackupCardLoadFailed'
              : 'wirelessPaymentsLoadFailed',
          )}
          testID={`${TEST_ID}-load-failed`}
        />
      ) : null}
      {missing.length > failed.length ? (
        <Skeleton height={220} borderRadius={16} marginVertical="m" />
      ) : null}
      <BackupPaymentMethodBottomSheet
        sheetRef={sheet}
        activeCard={activeCard}
        cards={cards}
        onAddCard={() => navigation.navigate('BackupPaymentMethod', { screen: 'AddCard' })}
        onSuccess={() =>
          toast.show({
            header: templateTs1('wirelessBackupPaymentMethodSaved'),
            product: 'Wireless',
          })
        }
      />
    </ScrollLayout>
  );
}

function getDateLabel(subscription: WirelessSubscription): string | undefined {
  if (subscription.ended_at) return templateTs1('wirelessPaymentsPlanEnded');
  if (subscription.canceled_at) return templateTs1('wirelessPaymentsPlanEnds');
  const isOverdue = getPlanStage(subscription) === 'overdue';
  return isOverdue ? templateTs1('wirelessPaymentsOverdueSince') : undefined;
}
