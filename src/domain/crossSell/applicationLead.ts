import { baseLogger } from '@/core/logger/baseLogger';
import {
  selectApplicationLeadId,
  selectConsentId,
  selectPartner,
} from '@/core/onboarding/onboardingSelectors';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { Partner } from '@/core/products/partner';
import { useLazySelector } from '@/core/store/hooks';
import { useGetApplicationLeadIdQuery } from '@/domain/onboarding/applicationsApi';
import { RetrieveApplicationLeadIdError } from '@/domain/onboarding/onboardingErrors';

const logger = baseLogger.extend('Onboarding');

/** Two minutes. */
const APPLICATION_LEAD_ID_POLLING_SETTINGS = { pollingInterval: 1000, pollingMaxIteration: 120 };

/** Gives a function that waits until the back end has a lead for what a customer consented to. */
export function usePromisifiedPollApplicationLeadIdForConsentId() {
  const [poll, { isPolling }] = usePromisifiedPolling({
    query: useGetApplicationLeadIdQuery,
    ...APPLICATION_LEAD_ID_POLLING_SETTINGS,
    continuePollingIfError: true,
  });
  const pollForAppLeadId = async (consent_id?: string): Promise<string> => {
    if (!consent_id) {
      throw new RetrieveApplicationLeadIdError(
        'Undefined consent id found when polling for the application lead id',
      );
    }
    const reply = await poll({ consent_id }, ({ application_lead_id }) =>
      Boolean(application_lead_id),
    );
    return reply.application_lead_id ?? '';
  };
  return { pollForAppLeadId, isPolling };
}

/** Gives a function that finds the record by which a partner's referral counts for an application. */
export function useGetApplicationLeadId() {
  const getPartner = useLazySelector(selectPartner);
  const getLeadId = useLazySelector(selectApplicationLeadId);
  const getConsentId = useLazySelector(selectConsentId);
  const { pollForAppLeadId, isPolling } = usePromisifiedPollApplicationLeadIdForConsentId();

  const getApplicationLeadId = async (): Promise<string> => {
    if (getPartner() !== Partner.GROVANE_MONEY_SERVICES) {
      const leadId = getLeadId();
      if (leadId) return leadId;
      throw new RetrieveApplicationLeadIdError('Failed to retrieve app lead id from redux state.');
    }
    const consentId = getConsentId();
    try {
      return await pollForAppLeadId(consentId);
    } catch (error) {
      if (!(error instanceof PollingError)) throw error;
      logger.error('Timed out while polling for application lead ID from consent ID');
      throw new RetrieveApplicationLeadIdError(
        `Failed to retrieve app lead id from consentId ${consentId}: ${error.type}`,
      );
    }
  };
  return { getApplicationLeadId, isApplicationLeadIdLoading: isPolling };
}
