/*
 * Stores the order first, then goes to the first step still missing. Storing has to come first,
 * because the cross-sell page gets nothing of the order and the confirmation gets just its side.
 * The brokerage account is checked before the paying account, so somebody who lacks both sees the
 * cross-sell.
 */
import { useAddPayingCard } from '@/components/assetTransfer/useAddPayingCard';
import { selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { InvestPendingOrder } from '@/domain/invest/pendingOrder';
import { useInvestOrderManager } from '../InvestOrderManager';
import type { InvestNavigation } from '../routes';

/**
 * The account is optional here, and its absence is what leads to adding a card.
 */
type Chosen = Partial<InvestPendingOrder> & Pick<InvestPendingOrder, 'symbol' | 'side' | 'amount'>;

/**
 * Takes an order to its confirmation, with what it takes first: a brokerage account, and something that pays. The
 * order is kept meanwhile.
 */
export function useSubmitInvestOrder(navigation: InvestNavigation) {
  const isInvestUser = useAppSelector(selectIsInvestUser);
  const { createPendingOrder } = useInvestOrderManager();
  const addPayingCard = useAddPayingCard();

  return (order: Chosen) => {
    createPendingOrder(order);
    const { symbol, amount, side, sourceOrDestinationAccount: account } = order;
    if (!isInvestUser) return navigation.navigate('CrossSellInterstitial');
    if (!account) return addPayingCard({ product: 'Invest', isUnfundedFlow: true, amount, symbol });
    navigation.navigate('InvestConfirmation', { isSell: side === 'SELL' });
  };
}
