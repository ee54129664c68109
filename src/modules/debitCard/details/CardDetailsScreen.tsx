/*
 * Loads the customer's cards and shows the current one, or NoCard in its place, with the settings
 * below either way. The query drives loading and failure through Loaded, while the card itself
 * comes from the store by selectCurrentCard. CustomersCard is keyed by card id, so when another
 * card becomes current it mounts afresh instead of inheriting the old one's component state.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
import { CardFreezeAnimationLayoutTransitionWrapper } from '@/components/cards/freeze/CardFreezeAnimationLayoutTransitionWrapper';
import { Loaded } from '@/core/layout/Loaded';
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
  // Called out here, so it runs whether or not the cards load.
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
  // Read above Loaded and not in the function passed to it, which isn't a component and so can't
  // hold hooks of its own.
  const card = useAppSelector(selectCurrentCard);
  return (
    <Loaded
      query={cards}
      skeleton={<CardDetailsSkeleton />}
      failedTitle={templateTs1('cardDetailsLoadFailed')}
      failedTestID="card-details-failed"
    >
      {() => (
        <>
          {card ? <CustomersCard key={card.card_id} card={card} /> : <NoCard />}
          <CardFreezeAnimationLayoutTransitionWrapper>
            <CardSettings />
          </CardFreezeAnimationLayoutTransitionWrapper>
        </>
      )}
    </Loaded>
  );
}
