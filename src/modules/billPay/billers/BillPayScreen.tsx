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
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBillersQuery } from '@/domain/billPay/billPayApi';
import type { Biller } from '@/domain/billPay/endpoints';
import { getPaymentDate } from '@/domain/billPay/getPaymentDate';
import type { BillPayRoutes } from '../routes';
import { BillerRow, ComingPaymentRow } from './billerRows';
import '../strings';

const anew = { refetchOnMountOrArgChange: true };

/** Whose bills the customer pays, and what is paid next. */
export function BillPayScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const query = useGetBillersQuery({ userId: useAppSelector(selectUserId) }, anew);
  return (
    <ScrollLayout
      enableRefresh
      onRefresh={query.refetch}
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
      <Loaded
        query={query}
        skeleton={<CardSectionSkeleton numberOfCells={3} testID="bill-pay-skeleton" />}
        failedTitle={templateTs1('billPayLoadFailedTitle')}
        failedTestID="bill-pay-load-failed"
      >
        {(billers) =>
          billers.length > 0 ? <Billers billers={billers} navigation={navigation} /> : <NoBillers />
        }
      </Loaded>
    </ScrollLayout>
  );
}

type BillersProps = { billers: Biller[]; navigation: NativeStackNavigationProp<BillPayRoutes> };

function Billers({ billers, navigation }: BillersProps) {
  const openDetails = useOpenTransactionDetails();
  const coming = billers
    .flatMap(({ scheduled_payments }) => scheduled_payments ?? [])
    .sort((one, other) => Number(getPaymentDate(one)) - Number(getPaymentDate(other)));
  return (
    <>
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
    </>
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
