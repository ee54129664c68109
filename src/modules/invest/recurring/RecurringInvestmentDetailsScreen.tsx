import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { InvestLogoWithFallback } from '@/components/marketData/InvestLogoWithFallback';
import { DetailsRow, rowOf } from '@/components/transactions/DetailsRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestRecurringOrderDetails } from '@/domain/invest/endpoints';
import { useGetInvestRecurringOrderQuery } from '@/domain/invest/investOrdersApi';
import { INVEST_RECURRING_ORDER_FREQUENCIES } from '@/domain/invest/recurringSchedule';
import { useFundingAccountName } from '@/domain/transfers/accounts/useFundingAccountName';
import { InvestCancelOrderConfirmationModal } from '../history/InvestCancelOrderConfirmationModal';
import type { InvestNavigation, InvestRoutes } from '../routes';
import './strings';

const TEST_ID = 'invest-recurring-details';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'RecurringInvestmentDetails'>;
}

/** One recurring investment, which can be ended. */
export function RecurringInvestmentDetailsScreen({ navigation, route }: Props) {
  const { recurringOrderId } = route.params;
  const account_id = useAppSelector(selectInvestEnrollmentId) ?? '';
  const [isEnded, setIsEnded] = useState(false);
  const query = useGetInvestRecurringOrderQuery(
    { recurring_order_id: recurringOrderId, account_id },
    { skip: !account_id || isEnded },
  );
  const [asksToEnd, setAsksToEnd] = useState(false);
  const toast = useToast();
  return (
    <ScrollLayout
      footer={
        <Button
          variant="tertiary"
          color="productInvest"
          disabled={!query.currentData}
          onPress={() => setAsksToEnd(true)}
          analytics={['InvestEndRecurringInvestment']}
          testID={`${TEST_ID}-end-button`}
        >
          {templateTs1('investRecurringEndButton')}
        </Button>
      }
      testID={`${TEST_ID}-screen`}
    >
      {isEnded ? null : (
        <Loaded
          query={query}
          skeleton={<TransactionDetailsListSkeleton numberOfCells={4} />}
          failedTitle={templateTs1('investRecurringFailed')}
          failedTestID={`${TEST_ID}-failed`}
        >
          {(order) => <OrderCards order={order} />}
        </Loaded>
      )}
      <InvestCancelOrderConfirmationModal
        recurringOrderId={recurringOrderId}
        symbol={query.currentData?.symbol ?? ''}
        amount={query.currentData?.amount ?? 0}
        isVisible={asksToEnd}
        setIsVisible={setAsksToEnd}
        onCancel={() => {
          setIsEnded(true);
          navigation.popTo('RecurringInvestments');
          toast.show({ header: templateTs1('investRecurringEnded'), product: 'Invest' });
        }}
      />
    </ScrollLayout>
  );
}

function OrderCards({ order }: { order: InvestRecurringOrderDetails }) {
  const nameOf = useFundingAccountName();
  const { symbol, name, logo, amount, frequency, pocket_id } = order;
  const rows = [
    ...rowOf('from', templateTs1('investRecurringDetailFrom'), nameOf(pocket_id)),
    ...rowOf('symbol', templateTs1('investRecurringDetailSymbol'), symbol),
    ...rowOf(
      'frequency',
      templateTs1('investRecurringDetailFrequency'),
      INVEST_RECURRING_ORDER_FREQUENCIES[frequency],
    ),
  ];
  return (
    <>
      <Card marginTop="m">
        <Header
          eyebrow={name ?? symbol}
          eyebrowAccessibilityRole="header"
          title={toCurrencyFormat(amount)}
          rightNode={
            <InvestLogoWithFallback logoUrl={logo?.composite} testID={`${TEST_ID}-logo`} />
          }
          testID={`${TEST_ID}-header`}
        />
      </Card>
      <Card>
        {rows.map((row, index) => (
          <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
        ))}
      </Card>
    </>
  );
}
