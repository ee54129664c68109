import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';

export const CrewlineCardSkeleton = () => (
  <AnimatedBox disabledExiting>
    <Card variant="flat" padding="m" marginBottom="m" testID="crewline-card-skeleton">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box gap="xs">
          <Text variant="title-m-medium">{templateTs1('vantuCrewlineTitle')}</Text>
          <Skeleton width={124} height={24} borderRadius={4} />
          <Skeleton width={114} height={12} borderRadius={4} />
        </Box>
        <Skeleton width={36} height={36} borderRadius={18} />
      </Box>
      <Divider marginVertical="s" />
      <Skeleton width={100} height={16} borderRadius={4} />
    </Card>
  </AnimatedBox>
);
