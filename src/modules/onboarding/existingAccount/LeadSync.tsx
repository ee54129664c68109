/*
 * Runs the sync of the application lead as the task of a waiting step, and shows the children once
 * it has succeeded. A failure is logged in the hook, thrown on, and sorted in the component. A
 * final refusal leads to the mismatch screen; anything else goes on to WaitingStep.
 */
import { type ReactNode, useState } from 'react';
import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { readMember } from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { hideErrorModal } from '@/core/store/slices/appSlice';
import { useGetApplicationLeadId } from '@/domain/crossSell/applicationLead';
import { useSyncLeadToExistingApplicationMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';

const logger = baseLogger.extend('Partner Onboarding');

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
  const replaceScreen = useReplaceScreen();
  const dispatch = useAppDispatch();
  const sync = async () => {
    try {
      await handleSyncLead();
      setIsSynced(true);
    } catch (error) {
      // Throwing again lets WaitingStep see the failure. isSynced is still false, so the children
      // stay hidden.
      if (!isRefusedForGood(error)) throw error;
      // The page tells of it, in place of the request's own message.
      dispatch(hideErrorModal());
      replaceScreen('ExistingAccountSSNMismatch');
    }
  };
  return isSynced ? children : <WaitingStep {...step} task={sync} />;
}

/** Whoever may not ask now, or asks too often, may ask again. */
const MAY_ASK_AGAIN = [401, 429];

/**
 * Final means a numeric status in a reply that wasn't lost. A 409 that arrived is final, while a
 * 429 isn't, and neither is an error whose status is missing or a text such as 'FETCH_ERROR'.
 */
function isRefusedForGood(error: unknown) {
  const status = readMember(error, 'status');
  return typeof status === 'number' && !isReplyLost(error) && !MAY_ASK_AGAIN.includes(status);
}

function useSyncLeadToExistingApplication() {
  const { getApplicationLeadId } = useGetApplicationLeadId();
  const [sync] = useSyncLeadToExistingApplicationMutation();

  const handleSyncLead = async () => {
    // Awaited outside the try, so a failure to get the id reaches the caller without the log entry
    // below.
    const application_lead_id = await getApplicationLeadId();
    const meta = { applicationLeadId: application_lead_id };
    try {
      // unwrap turns a failed result into a throw; without it a refusal would be logged as a
      // success.
      await sync({ application_lead_id }).unwrap();
      logger.info('Successfully synced application lead to existing application', meta);
    } catch (error) {
      logger.error('Failed to sync application lead to existing application', { ...meta, error });
      throw error;
    }
  };
  return { handleSyncLead };
}
