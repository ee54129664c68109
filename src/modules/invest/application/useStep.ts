import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppSelector } from '@/core/store/hooks';
import type { InvestApplication, InvestApplicationUpdate } from '@/domain/invest/endpoints';
import {
  selectInvestApplicationData,
  useUpdateInvestApplicationDataMutation,
} from '@/domain/invest/investApplicationApi';

interface Step {
  /** The page's name in the reports. */
  name: string;
  onAnswered: (application: InvestApplication) => void;
}

/** The application as it stands, and a function that adds a step's answers to it. */
export function useStep({ name, onAnswered }: Step) {
  const application = useAppSelector(selectInvestApplicationData);
  const [update, { isLoading }] = useUpdateInvestApplicationDataMutation();
  const track = useAnalyticsTrack();

  const answer = async (answers: Omit<InvestApplicationUpdate, 'applicationId'>) => {
    const data = { applicationId: application.application_id, ...answers };
    try {
      const { application: answered } = await update({ data }).unwrap();
      const isMissing = answered?.required_data?.some((missing) => missing in answers);
      if (answered && !isMissing) onAnswered(answered);
    } catch (error) {
      void track(name, { api: 'updateInvestApplicationData', error });
    }
  };
  return { application, answer, isLoading };
}
