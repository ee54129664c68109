import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBillersQuery } from '@/domain/billPay/billPayApi';
import type { BillPayRoutes } from '../routes';
import { BillerRow, ComingPaymentRow } from './billerRows';
import '../strings';

const anew = { refetchOnMountOrArgChange: true };

/** Whose bills the customer pays, and what is paid next. */
export function BillPayScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const openDetails = useOpenTransactionDetails();
  const userId = useAppSelector(selectUserId);
  const { data: billers, isError, refetch } = useGetBillersQuery({ userId }, anew);
  const coming = (billers ?? []).flatMap(({ next_payment }) => next_payment ?? []);
  return (
    <ScrollLayout
      enableRefresh
      onRefresh={refetch}
      product="Cash"
      footer={
        <Button
          color="productCash"
          onPress={() => navigation.navigate('BillPayAddBiller')}
          analytics={['BillPayAddBillerButton']}
          testID="bill-pay-add"
        >
          {templateTs1('billPayAddButton')}
        </Button>
      }
      testID="bill-pay-screen"
    >
      {isError && !billers ? (
        <LoadFailedCard
          title={templateTs1('billPayLoadFailedTitle')}
          testID="bill-pay-load-failed"
        />
      ) : null}
      {billers || isError ? null : (
        <CardSectionSkeleton numberOfCells={3} testID="bill-pay-skeleton" />
      )}
      {billers?.length === 0 ? <NoBillers /> : null}
      {coming.length > 0 ? (
        <Section title={templateTs1('billPayComingUpTitle')} testID="bill-pay-coming">
          {coming.map((payment, index) => (
            <ComingPaymentRow
              key={payment.trn_id}
              payment={payment}
              borderBottom={index < coming.length - 1}
              onPress={() => openDetails(payment)}
            />
          ))}
        </Section>
      ) : null}
      {billers?.length ? (
        <Section title={templateTs1('billPayBillersTitle')} testID="bill-pay-billers">
          {billers.map((biller, index) => (
            <BillerRow
              key={biller.biller_id}
              biller={biller}
              borderBottom={index < billers.length - 1}
              onPress={() => navigation.navigate('BillPayAmount', { billerId: biller.biller_id })}
            />
          ))}
        </Section>
      ) : null}
    </ScrollLayout>
  );
}

type SectionProps = { title: string; children: ReactNode; testID: string };

const Section = ({ title, children, testID }: SectionProps) => (
  <>
    <Box marginHorizontal="s">
      <CardTitle title={title} testID={`${testID}-title`} />
    </Box>
    <Card testID={testID}>{children}</Card>
  </>
);

const NoBillers = () => (
  <Box paddingTop="xl" testID="bill-pay-empty">
    <Box alignItems="center">
      <IconCircle name="CashControlBillPay" product="Cash" />
    </Box>
    <CopyHeader
      title={templateTs1('billPayEmptyTitle')}
      subtitle={templateTs1('billPayEmptySubtitle')}
      alignCenter
    />
  </Box>
);
