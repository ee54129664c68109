import { useHeaderHeight } from '@react-navigation/elements';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Layout } from 'vantu-ui/templates/Layout';

export const LinkedAccountsSkeleton = () => (
  <Layout headerHeight={useHeaderHeight()} testID="linked-accounts-skeleton">
    <CardSectionSkeleton numberOfCells={1} testID="linked-banks-skeleton" />
    <CardSectionSkeleton numberOfCells={1} testID="linked-cards-skeleton" />
  </Layout>
);
