import type { BoxProps } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';

type SkeletonProps = Pick<BoxProps, 'marginVertical' | 'marginBottom' | 'testID'> & {
  numberOfCells?: number;
};

/** Stands for the details of any kind of transaction while they load. */
export function TransactionDetailsListSkeleton(props: SkeletonProps) {
  const {
    numberOfCells = 3,
    marginVertical = 'l',
    marginBottom = marginVertical,
    testID = 'transaction-details-skeleton',
  } = props;
  useComponentTimeTracking({ key: 'Transaction Details List' });
  const cellIDs = Array.from({ length: numberOfCells }, (_, index) => `${testID}-${index}`);
  return (
    <Card marginTop={marginVertical} marginBottom={marginBottom} testID={testID}>
      {cellIDs.map((id) => (
        <SkeletonCellTemplate key={id} leftColumnLabels={['Primary', 'Secondary']} testID={id} />
      ))}
    </Card>
  );
}
