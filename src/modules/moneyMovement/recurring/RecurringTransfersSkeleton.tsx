/*
 * Draws a card of three placeholder cells, each with two label lines, to stand in while the
 * recurring transfers load.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';

const CELLS = ['first', 'second', 'third'];

export const RecurringTransfersSkeleton = () => (
  <Card testID="recurring-transfers-loading">
    {CELLS.map((cell) => (
      <SkeletonCellTemplate key={cell} leftColumnLabels={['Primary', 'Secondary']} />
    ))}
  </Card>
);
