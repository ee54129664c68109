import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { penniesToDollars } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WIRELESS_API_SOURCES } from '@/domain/wireless/endpoints';
import {
  useGetPaymentsQuery,
  useGetSubscriptionQuery,
  useGetWirelessPlanQuery,
} from '@/domain/wireless/wirelessApi';
import type { WirelessRoutes } from '../routes';
import { TaxBreakdownBottomSheet } from '../signUp/TaxBreakdownBottomSheet';
import { calculatePlanPeriod } from './calculatePlanPeriod';
import { PaymentBreakdownCard, PaymentInfoCard } from './cards';
import './strings';

const TEST_ID = 'wireless-payment-detail-screen';

/** Not every payment says what it was made of. */
const toDollars = (cents?: { amount: number }) => cents && penniesToDollars(cents.amount);

interface Props {
  route: { params: WirelessRoutes['PaymentDetail'] };
}

/** One payment: what it was made of, and what time it pays for. */
export function PaymentDetailScreen({ route: { params } }: Props) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const account = wirelessId ? { wirelessId } : skipToken;
  const payments = useGetPaymentsQuery(account, { refetchOnMountOrArgChange: true });
  const { data: subscription } = useGetSubscriptionQuery(account);
  const { data: plan } = useGetWirelessPlanQuery(
    wirelessId ? { wirelessId, source: WIRELESS_API_SOURCES.PAYMENT_DETAIL } : skipToken,
  );
  const { actionSheetRef, openSheet } = useSheet();
  const query = {
    ...payments,
    currentData: payments.currentData?.find(({ payment_id }) => payment_id === params.paymentId),
    // Only a link leads to a payment that isn't in the list.
    error: payments.error ?? { status: 404 },
  };
  return (
    <ScrollLayout product="Wireless" testID={TEST_ID}>
      <Loaded
        query={query}
        skeleton={<Skeleton height={220} borderRadius={16} marginVertical="m" />}
        failedTitle={templateTs1('wirelessPaymentLoadFailed')}
        failedTestID={`${TEST_ID}-load-failed`}
        mayBeGone
      >
        {(payment) => (
          <Box marginTop="m">
            <PaymentBreakdownCard
              paymentAmount={toDollars(payment.total)}
              phonePlanAmount={toDollars(payment.plan ?? plan?.price)}
              taxesAndFeesAmount={toDollars(payment.taxes)}
              onTaxesAndFeesPress={openSheet}
              testID={`${TEST_ID}-breakdown`}
            />
            <PaymentInfoCard
              items={[
                {
                  testID: `${TEST_ID}-period`,
                  label: templateTs1('wirelessPaymentDetailPeriod'),
                  value: calculatePlanPeriod(payment, subscription, plan),
                },
                {
                  testID: `${TEST_ID}-date`,
                  label: templateTs1('wirelessPaymentDetailDate'),
                  value:
                    toDateFormatInLocalTimezone(
                      payment.created_at ?? '',
                      'lt_month_sn_day_ln_year',
                    ) || 'N/A',
                },
                {
                  testID: `${TEST_ID}-number`,
                  label: templateTs1('wirelessPaymentDetailNumber'),
                  value: params.paymentId,
                },
              ]}
              testID={`${TEST_ID}-info`}
            />
            <TaxBreakdownBottomSheet
              actionSheetRef={actionSheetRef}
              items={payment.tax_items}
              totalBreakdownCents={payment.taxes?.amount}
            />
          </Box>
        )}
      </Loaded>
    </ScrollLayout>
  );
}
