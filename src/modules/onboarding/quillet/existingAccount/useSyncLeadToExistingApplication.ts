import { baseLogger } from '@/core/logger/baseLogger';
import { useGetApplicationLeadId } from '@/domain/crossSell/applicationLead';
import { useSyncLeadToExistingApplicationMutation } from '@/domain/onboarding/onboardingCommandsApi';

const logger = baseLogger.extend('Onboarding');

/** Gives a function that tells the desk to which account the visit belongs. */
export function useSyncLeadToExistingApplication() {
  const { getApplicationLeadId } = useGetApplicationLeadId();
  const [sync] = useSyncLeadToExistingApplicationMutation();

  const handleSyncLead = async () => {
    const application_lead_id = await getApplicationLeadId();
    const meta = { applicationLeadId: application_lead_id };
    try {
      await sync({ application_lead_id }).unwrap();
      logger.info('Successfully synced application lead to existing application', meta);
    } catch (error) {
      logger.error('Failed to sync application lead to existing application', { ...meta, error });
      throw error;
    }
  };
  return { handleSyncLead };
}
