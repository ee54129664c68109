/*
 * Draws a card of three placeholder cells, each with two labels, to fill the screen while a
 * question loads.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';

const Cell = () => <SkeletonCellTemplate leftColumnLabels={['Primary', 'Secondary']} />;

export const FormSkeletonCells = ({ testID }: { testID: string }) => (
  <Card marginTop="m" testID={testID}>
    <Cell />
    <Cell />
    <Cell />
  </Card>
);
