/*
 * Shows the customer's credit cards, or a skeleton or a failure notice in their place. Two sources
 * feed the page: the cards themselves and the feature that decides whether the virtual card may be
 * seen. The cards wait for both, so the virtual one does not turn up late.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import type { CreditCardSettingsRoutes } from '../routes';
import { Cards } from './Cards';
import './strings';

interface Props {
  route: RouteProp<CreditCardSettingsRoutes, 'CreditCardDetails'>;
}

/** The credit card itself, and what can be done with it. */
export function CreditCardDetailsScreen({ route }: Props) {
  // What remains in query is the request's state, used for the failure notice and its retry.
  const { cards, physicalCard, virtualCard, ...query } = useCreditCards();
  const {
    cardType,
    feature: hasVirtualCard,
    isLoading,
  } = useCreditCardUserFeatures('can_view_virtual_pan');
  // Cards already at hand are tested first, so a failed refresh does not hide them once the
  // feature is known. During a retry isFetching is true, which brings the skeleton back instead of
  // the failure notice.
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="credit-card-details">
      <Box paddingVertical="m">
        {cards && !isLoading ? (
          <Cards
            // Whoever comes back from somewhere else sees the card that they are sent to.
            key={route.params?.selectedIndex}
            physicalCard={physicalCard}
            virtualCard={hasVirtualCard ? virtualCard : undefined}
            cardType={cardType}
            initialIndex={route.params?.selectedIndex}
          />
        ) : query.isError && !query.isFetching ? (
          <LoadFailedCard
            title={templateTs1('creditCardDetailsLoadFailed')}
            onRetry={query.refetch}
            testID="credit-card-details-failed"
          />
        ) : (
          <CardDetailsSkeleton />
        )}
      </Box>
    </ScrollLayout>
  );
}
