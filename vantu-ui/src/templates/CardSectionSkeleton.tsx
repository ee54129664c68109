import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../atoms/Box';
import { Card } from '../molecules/cards/Card';
import { CardTitle } from '../molecules/cards/CardTitle';
import { SkeletonCellTemplate } from '../molecules/cells/SkeletonCellTemplate';

interface CardSectionSkeletonProps
  extends Pick<BoxProps, 'marginBottom' | 'marginHorizontal' | 'testID'> {
  numberOfCells: number;
}

/** Stands for a titled card of cells while it loads. */
export function CardSectionSkeleton(props: CardSectionSkeletonProps) {
  const { numberOfCells, testID, ...margins } = props;
  const cells = Array.from({ length: numberOfCells }, (_, index) => `${testID}-cell-${index}`);
  return (
    <Box {...margins} testID={testID}>
      <Box marginHorizontal="s">
        <CardTitle skeleton title="placeholder" testID={`${testID}-title`} />
      </Box>
      <Card testID={`${testID}-card`}>
        {cells.map((cell) => (
          <SkeletonCellTemplate
            key={cell}
            testID={cell}
            leftColumnLabels={['Primary', 'Secondary']}
          />
        ))}
      </Card>
    </Box>
  );
}

interface AccountSelectionSkeletonTemplateProps {
  children: ReactNode;
  hide?: boolean;
  isLoading?: boolean;
  numberOfCells?: number;
  testID?: string;
}

/** A list of accounts to pick from, or its placeholder while they load. */
export function AccountSelectionSkeletonTemplate(props: AccountSelectionSkeletonTemplateProps) {
  const { children, hide, isLoading, numberOfCells = 1, testID } = props;
  if (hide) return null;
  if (!isLoading) return children;
  return (
    <CardSectionSkeleton
      marginBottom="s"
      numberOfCells={numberOfCells}
      testID={`${testID}-skeleton`}
    />
  );
}
