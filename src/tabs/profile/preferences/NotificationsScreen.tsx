import { useHeaderHeight } from '@react-navigation/elements';
import { useRoute } from '@react-navigation/native';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Layout } from 'vantu-ui/templates/Layout';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ToggleNotificationsCell } from './ToggleNotificationsCell';
import { ToggleNotificationsCellV2 } from './ToggleNotificationsCellV2';
import { useOffersChoice } from './useOffersChoice';
import './strings';

export function NotificationsScreen() {
  useScreenFocusTimer(useRoute().name);
  return (
    <Layout headerHeight={useHeaderHeight()} testID="notifications">
      <Spacer vertical="m" />
      <OffersSection />
    </Layout>
  );
}

function OffersSection() {
  const { isLoading, hasFailed, isKeptByComms, retry } = useOffersChoice();
  if (isLoading) return <CardSectionSkeleton numberOfCells={1} testID="notifications-skeleton" />;
  if (hasFailed) {
    return (
      <LoadFailedCard
        title={templateTs1('profileNotificationsFailed')}
        onRetry={retry}
        testID="notifications-failed"
      />
    );
  }
  return (
    <>
      <SectionTitle size="tiny" title={templateTs1('profileNotificationsTitle')} />
      <Card>{isKeptByComms ? <ToggleNotificationsCellV2 /> : <ToggleNotificationsCell />}</Card>
    </>
  );
}
