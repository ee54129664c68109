import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { formatCelebrationButtonForAnalytics } from '@/core/celebrations/celebrationFromMilestone';
import { useLoader } from '@/core/loader/useLoader';
import { useUpdateMilestoneMutation } from '@/core/milestones/milestonesApi';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RedIdirInterstitial } from './RedIdirInterstitial';
import type { PlusRoutes } from './routes';
import './strings';

type Props = NativeStackScreenProps<PlusRoutes, 'PlusUnlockedInterstitial'>;

const EVENT = { CelebratoryEvent: 'VANTU_PLUS_STATUS_GRANTED' };

/** Celebrates, once, that the customer earned the paid tier. */
export function PlusUnlockedInterstitial({ route }: Props) {
  const { milestoneId, userId } = route.params.identifiers;
  const track = useAnalyticsTrack();
  const [updateMilestone] = useUpdateMilestoneMutation();
  const takeNote = useEffectEvent((milestone_id: string, user_id: string) => {
    void updateMilestone({ milestone_id, user_id, is_celebrated: true });
    void track('CelebratoryScreen', EVENT);
  });
  useEffect(() => takeNote(milestoneId, userId), [milestoneId, userId]);

  useLoader({ isLoading: useGetConstantsQuery().isLoading, variant: 'opaque' });
  useScreenFocusTimer(route.name);

  return (
    <RedIdirInterstitial
      isPlusUser
      learnMoreAnalytics={[
        'CelebratoryScreenCTA',
        {
          ...EVENT,
          CelebratoryScreenButton: formatCelebrationButtonForAnalytics(templateTs1('learnMore')),
        },
      ]}
      testID="plus-unlocked-interstitial"
    />
  );
}
