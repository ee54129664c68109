import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CardDetailsSkeleton } from '@/components/cards/CardDetailsSkeleton';
import { together } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import type { CreditCardSettingsRoutes } from '../settings/routes';
import { Cards } from './Cards';
import './strings';

interface Props {
  route: RouteProp<CreditCardSettingsRoutes, 'CreditCardDetails'>;
}

/** The credit card itself, and what can be done with it. */
export function CreditCardDetailsScreen({ route }: Props) {
  const { physicalCard, virtualCard, ...cards } = useCreditCards();
  // It says what can be done with the card: without it, nobody could freeze one.
  const account = useCreditCardUserFeatures('can_view_virtual_pan');
  return (
    <ScrollLayout testID="credit-card-details">
      <Box paddingVertical="m">
        <Loaded
          query={together(cards, account)}
          skeleton={<CardDetailsSkeleton />}
          failedTitle={templateTs1('creditCardDetailsLoadFailed')}
          failedTestID="credit-card-details-failed"
        >
          {() => (
            <Cards
              // Whoever comes back from somewhere else sees the card that they are sent to.
              key={route.params?.selectedIndex}
              physicalCard={physicalCard}
              virtualCard={account.feature ? virtualCard : undefined}
              cardType={account.cardType}
              initialIndex={route.params?.selectedIndex}
            />
          )}
        </Loaded>
      </Box>
    </ScrollLayout>
  );
}
