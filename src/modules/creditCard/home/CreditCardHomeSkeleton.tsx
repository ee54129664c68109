import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { BankCard } from '@/components/productCards/BankCard';
import { CREDIT_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { CellsSkeleton } from '../parts/CellsSkeleton';
import { CreditCardPayFooter } from './CreditCardPayFooter';

/** Stands for the card's home until the account is known. */
export const CreditCardHomeSkeleton = () => (
  <>
    <BankCard
      borderColors={CREDIT_CARD_GRADIENT}
      title="credit-card-home-skeleton-balance"
      skeleton
      skeletonLabels={['title', 'subheader']}
      footer={
        <Box paddingHorizontal="m">
          <CreditCardPayFooter isLoading testID="credit-card-home-skeleton-footer" />
        </Box>
      }
      testID="credit-card-home-skeleton"
    />
    <Card>
      <CellsSkeleton amount={3} />
    </Card>
  </>
);
