import { Spacer } from 'vantu-ui/atoms/Spacer';
import { TextSkeleton } from 'vantu-ui/atoms/TextSkeleton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { RoundSkeleton } from 'vantu-ui/molecules/RoundSkeleton';

const Step = () => (
  <SkeletonCellTemplate
    LeftmostColumn={<RoundSkeleton size="l" />}
    leftColumnLabels={['Primary', 'Secondary']}
  />
);

export const DisputeDetailsSkeleton = () => (
  <Card marginTop="m" marginBottom="m" testID="dispute-details-skeleton">
    <Spacer vertical="xl" />
    <TextSkeleton width="40%" />
    <Spacer vertical="xl" />
    <Step />
    <Step />
    <Spacer vertical="xl" />
    <TextSkeleton width="40%" />
    <Spacer vertical="xs" />
    <TextSkeleton width="30%" />
    <Spacer vertical="l" />
  </Card>
);
