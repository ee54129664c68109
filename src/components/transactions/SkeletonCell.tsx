import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';

/** Stands for a row while it loads. */
export const SkeletonCell = ({ testID }: { testID?: string }) => (
  <SkeletonCellTemplate
    LeftmostColumn={<CircleWell color="backgroundQuaternary" />}
    leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
    rightColumnLabels={['Primary', 'Secondary']}
    testID={testID}
  />
);
