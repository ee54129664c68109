import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';
import { RowList } from 'vantu-ui/molecules/RowList';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useComponentTimeTracking } from '@/core/timeTracking/useComponentTimeTracking';
import { BankCard } from './BankCard';

type ProductCardSkeletonProps = {
  /** Under which its time on screen is recorded. */
  name: string;
  /** Key of the product's name. */
  eyebrow: string;
  borderColors: readonly string[];
  /** How many lines the card has below its amount. */
  rows?: number;
  testID: string;
};

/** Keeps the place of a product's card. */
export function ProductCardSkeleton(props: ProductCardSkeletonProps) {
  const { name, eyebrow, borderColors, rows = 0, testID } = props;
  useComponentTimeTracking({ key: name });
  return (
    <BankCard
      borderColors={borderColors}
      eyebrow={templateTs1(eyebrow)}
      skeleton
      skeletonLabels={['subheader', 'title']}
      title={`${testID}-title`}
      subheader={`${testID}-subheader`}
      rightNode={<RoundSkeleton size="default" testID={`${testID}-circle-well`} />}
      testID={testID}
    >
      <RowList
        variant="secondary"
        skeleton
        data={Array.from({ length: rows }, () => ({
          label: 'placeholder',
          value: 'placeholder',
          testID: `${testID}-row`,
        }))}
      />
    </BankCard>
  );
}
