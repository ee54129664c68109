import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Layout } from 'vantu-ui/templates/Layout';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';

export function StatementsSkeleton({ testID }: { testID?: string }) {
  useComponentTimeTracking({ key: 'Statements' });
  const { top } = useSafeAreaInsets();
  return (
    <Layout headerHeight={HEADER_HEIGHT + top} testID={`${testID}-layout`}>
      <CardSectionSkeleton numberOfCells={3} marginBottom="m" testID={`${testID}-1`} />
      <CardSectionSkeleton numberOfCells={3} marginBottom="m" testID={`${testID}-2`} />
    </Layout>
  );
}
