import { baseLogger } from '@/core/logger/baseLogger';
import { useSessionManager } from '@/core/managers/useSessionManager';
import type { Session } from '@/core/session/types';
import { isAccountReady } from '@/domain/onboarding/userStatus/scopeRules';
import { useRouteByUserStatus } from '../../hooks/useRouteByUserStatus';
import { openMergedAccount } from './openMergedAccount';
import { useAccountRecoveryMergeComplete } from './useAccountRecoveryMergeComplete';
import { useAccountRecoveryMergedPopover } from './useAccountRecoveryMergedPopover';
import { useUpdateProfileAddressOpenFromApplication } from './useUpdateProfileAddressOpenFromApplication';

const logger = baseLogger.extend('AccountRecoveryMerge');

/** Lets the customer into the account that remains, which may ask for its passcode first. */
export function useOpenMergedAccount() {
  const { isSessionActive, signIn } = useSessionManager();
  const updateProfileAddresses = useUpdateProfileAddressOpenFromApplication();
  const complete = useAccountRecoveryMergeComplete();
  const showPoints = useAccountRecoveryMergedPopover();
  const routeByUserStatus = useRouteByUserStatus({ logger, done: 'link opened' });

  return async (session: Session): Promise<void> => {
    if (!isAccountReady(session)) {
      await routeByUserStatus(session);
      return;
    }
    await updateProfileAddresses();
    if (isSessionActive) {
      openMergedAccount(session);
      await complete();
    } else {
      await signIn();
      showPoints();
    }
  };
}
