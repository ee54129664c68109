import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
import { CardFreezeAnimationLayoutTransitionWrapper } from '@/components/cards/freeze/CardFreezeAnimationLayoutTransitionWrapper';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { selectCurrentCard } from '@/domain/banking/debitCardSelectors';
import { CardSettings } from '../settings/CardSettings';
import { CustomersCard } from './CustomersCard';
import { NoCard } from './NoCard';
import { useRefreshCardDetailsWalletQueries } from './useRefreshCardDetailsWalletQueries';
import '../strings';

/** The debit card, and everything that customers do with it. */
export function CardDetailsScreen() {
  useRefreshCardDetailsWalletQueries();
  return (
    <ScrollLayout testID="card-details">
      <Box paddingVertical="m">
        <CardDetails />
      </Box>
    </ScrollLayout>
  );
}

function CardDetails() {
  const userId = useAppSelector(selectUserId);
  // It may have been frozen or replaced elsewhere.
  const cards = useGetBankingCardsQuery({ userId }, { refetchOnMountOrArgChange: true });
  const card = useAppSelector(selectCurrentCard);
  if (!cards.data && cards.isFetching) return <CardDetailsSkeleton />;
  if (!cards.data) {
    return (
      <LoadFailedCard title={templateTs1('cardDetailsLoadFailed')} testID="card-details-failed" />
    );
  }
  return (
    <>
      {card ? <CustomersCard key={card.card_id} card={card} /> : <NoCard />}
      <CardFreezeAnimationLayoutTransitionWrapper>
        <CardSettings />
      </CardFreezeAnimationLayoutTransitionWrapper>
    </>
  );
}
