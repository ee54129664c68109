import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';
import { RowList } from 'vantu-ui/molecules/RowList';
import { MoneyMovementButtons } from '@/components/moneyButtons/MoneyMovementButtons';
import { BankCard } from '@/components/productCards/BankCard';
import { BANKING_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useComponentTimeTracking } from '@/core/timeTracking/useComponentTimeTracking';
import '@/components/moneyButtons/strings';

const ROWS = [1, 2].map((number) => ({
  label: `${number}`,
  value: 'placeholder',
  testID: `banking-card-skeleton-row-${number}`,
}));

export function BankingCardSkeleton() {
  useComponentTimeTracking({ key: 'Banking Card' });
  return (
    <BankCard
      borderColors={BANKING_CARD_GRADIENT}
      eyebrow={templateTs1('vantuCashSingle')}
      skeleton
      skeletonLabels={['subheader', 'title']}
      title="banking-card-skeleton-title"
      rightNode={<RoundSkeleton size="default" testID="banking-card-skeleton-circle-well" />}
      footer={<MoneyMovementButtons balance={0} accountId="" isLoading />}
      testID="banking-card-skeleton"
    >
      <Box marginTop="s">
        <RowList skeleton variant="primary" data={ROWS} testID="banking-card-skeleton-rows" />
      </Box>
    </BankCard>
  );
}
