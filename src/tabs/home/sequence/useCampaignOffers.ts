import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { selectActiveModule } from '@/core/sequencer/uiSequencerSlice';
import { useAppSelector } from '@/core/store/hooks';
import { useCSATSurveyListener } from '@/domain/engagement/useBrazeContentCardOffer';
import { useTriggerAppReview } from '@/modules/appReview/useTriggerAppReview';

/** Campaigns may ask for an opinion, the one about the app only after all others had their turn. */
export function useCampaignOffers() {
  useCSATSurveyListener();
  const triggerAppReview = useTriggerAppReview();
  const hadAllTheirTurn = useAppSelector(selectActiveModule('Balance')) === undefined;
  useFocusEffect(
    useCallback(() => {
      if (hadAllTheirTurn) triggerAppReview();
    }, [hadAllTheirTurn, triggerAppReview]),
  );
}
