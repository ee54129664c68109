import { type ReactNode, useState } from 'react';
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { baseLogger } from '@/core/logger/baseLogger';
import { useGetApplicationLeadId } from '@/domain/crossSell/applicationLead';
import { useSyncLeadToExistingApplicationMutation } from '@/domain/onboarding/onboardingCommandsApi';

const logger = baseLogger.extend('Onboarding');

interface Props {
  failedTitle: string;
  /** Leads on without it. */
  otherWay?: ReactNode;
  /** What is left to do then. */
  children: ReactNode;
  testID: string;
}

/** Tells who sent the customer to which account they belong. */
export function LeadSync({ children, ...step }: Props) {
  const { handleSyncLead } = useSyncLeadToExistingApplication();
  const [isSynced, setIsSynced] = useState(false);
  const sync = async () => {
    await handleSyncLead();
    setIsSynced(true);
  };
  return isSynced ? children : <WaitingStep {...step} task={sync} />;
}

function useSyncLeadToExistingApplication() {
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
