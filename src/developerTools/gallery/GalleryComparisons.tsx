import { ComparisonTable } from 'vantu-ui/organisms/ComparisonTable';
import { GallerySample } from './GallerySample';

const ROWS = ['No monthly fee', 'Pay up to 2 days early', 'Minimum balance'];

export const GalleryComparisons = () => (
  <GallerySample label="Comparison">
    <ComparisonTable
      rowLabels={ROWS}
      columns={[
        { label: 'Gradient', variant: 'gradient', cells: [true, true, 'None'] },
        { label: 'Color', variant: 'color', cells: [true, false, '$100'] },
        { label: 'Default', cells: [false, false, '$1,500'] },
      ]}
      testID="comparison"
    />
  </GallerySample>
);
