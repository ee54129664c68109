import { InvestTransactionCell } from '@/components/transactions/InvestTransactionCell';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import type { InvestTransaction } from '@/domain/invest/endpoints';
import { describeInvestOrder } from '@/domain/invest/investOrders';
import { toTransactionAmount, transactionCellDate } from '@/domain/transactions/transactionFormats';

interface OrderCellProps {
  order: InvestTransaction;
  isLast: boolean;
  onPress: () => void;
}

/** An order in a list. */
export function OrderCell({ order, isLast, onPress }: OrderCellProps) {
  const { label, isPending, canceled, rejected, status } = describeInvestOrder(order);
  const date = useAsTimePasses(() => transactionCellDate(order.transaction_date ?? ''));
  return (
    <InvestTransactionCell
      id={order.id}
      description={label}
      // Below the amount it says already that nothing came of it.
      status={canceled || rejected ? undefined : status}
      date={date}
      amount={toTransactionAmount(order.amount ?? 0, false, order.side === 'SELL')}
      imageUrl={order.logo?.composite}
      canceled={canceled}
      rejected={rejected}
      italicized={isPending}
      showBottomBorder={!isLast}
      chevron
      onPress={onPress}
    />
  );
}
