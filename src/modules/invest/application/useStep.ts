import { useEffect, useEffectEvent } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppSelector } from '@/core/store/hooks';
import type { InvestApplication, InvestApplicationUpdate } from '@/domain/invest/endpoints';
import {
  selectInvestApplicationData,
  useUpdateInvestApplicationDataMutation,
} from '@/domain/invest/investApplicationApi';
import type { InvestNavigation } from '../routes';

/** The application as it stands. */
export function useApplication(navigation: InvestNavigation) {
  const application = useAppSelector(selectInvestApplicationData);
  const isKnown = application.application_id !== '';
  // The entrance takes up what a reload has made the app forget.
  const startAgain = useEffectEvent(() => navigation.popTo('CrossSellInterstitial'));
  useEffect(() => {
    if (!isKnown) startAgain();
  }, [isKnown]);
  return application;
}

interface Step {
  /** The page's name in the reports. */
  name: string;
  navigation: InvestNavigation;
  onAnswered: (application: InvestApplication) => void;
}

/** The application, and a function that adds a step's answers to it. */
export function useStep({ name, navigation, onAnswered }: Step) {
  const application = useApplication(navigation);
  const [update, { isLoading }] = useUpdateInvestApplicationDataMutation();
  const track = useAnalyticsTrack();

  const answer = async (answers: Omit<InvestApplicationUpdate, 'applicationId'>) => {
    const data = { applicationId: application.application_id, ...answers };
    try {
      const { application: answered } = await update({ data }).unwrap();
      const isTaken = answered?.required_data.every((missing) => !(missing in answers));
      if (answered && isTaken) onAnswered(answered);
    } catch (error) {
      void track(name, { api: 'updateInvestApplicationData', error });
    }
  };
  return { application, answer, isLoading };
}
