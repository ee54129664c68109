import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';
import { Row } from 'vantu-ui/molecules/Row';
import { CB_CARD_GRADIENT } from '@/core/layout/cardGradients';
import '@/core/products/productStrings';
import { BankCard } from '@/components/productCards/BankCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useComponentTimeTracking } from '@/core/timeTracking/useComponentTimeTracking';
import { UndercardPlace } from './UndercardPlace';

export function CreditBuilderCardSkeleton() {
  useComponentTimeTracking({ key: 'Credit Builder Card' });
  return (
    <BankCard
      borderColors={CB_CARD_GRADIENT}
      eyebrow={templateTs1('creditBuilder')}
      skeleton
      skeletonLabels={['subheader', 'title']}
      title="credit-builder-card-skeleton-title"
      rightNode={<RoundSkeleton size="default" testID="credit-builder-card-skeleton-circle-well" />}
      testID="credit-builder-card-skeleton"
      footer={
        <UndercardPlace>
          <Row
            skeleton
            label="placeholder"
            value="placeholder"
            testID="credit-builder-card-skeleton-row"
          />
        </UndercardPlace>
      }
    />
  );
}
