import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Row } from 'vantu-ui/molecules/Row';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BankCard } from './BankCard';
import '@/core/products/productStrings';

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
      {rows > 0 ? (
        <Box marginTop="m">
          {Array.from({ length: rows }, (_, index) => `row-${index}`).map((key) => (
            <Row
              key={key}
              variant="secondary"
              skeleton
              label="placeholder"
              value="placeholder"
              testID={`${testID}-row`}
            />
          ))}
        </Box>
      ) : null}
    </BankCard>
  );
}
