import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import {
  useAuthenticationCommandStartAccountMergeMutation,
  useAuthenticationCommandVerifyAccountMergeMutation,
} from '@/domain/authUser/authUserCommands';
import { useCheckIsAccountRecoveryRequired } from './useCheckIsAccountRecoveryRequired';

/** From where a customer came to bring two accounts together; it decides where they leave to. */
export type AccountRecoveryMergeEntryPoint =
  'walletDDACrossSell' | 'walletCreditScoreCrossSell' | 'onboarding';

const logger = baseLogger.extend('AccountRecoveryMerge');

/** The screens share what the last start answered. */
const SHARED = { fixedCacheKey: 'accountMerge' };

/** Makes one account of the customer's and the one that their application's details belong to. */
export function useAccountRecoveryMerge() {
  const dispatch = useAppDispatch();
  const getApplication = useLazySelector(selectApplication);
  const checkIsRecoveryRequired = useCheckIsAccountRecoveryRequired();
  const [startMerge, started] = useAuthenticationCommandStartAccountMergeMutation(SHARED);
  const [verifyMerge] = useAuthenticationCommandVerifyAccountMergeMutation();

  const getApplicationId = () => {
    const application = getApplication();
    if (application) return application.application_id;
    throw new ClientError({ message: 'No application', type: ErrorType.NoApplication });
  };

  return {
    /** Whether the customer must confirm another account before the application can go on. */
    async confirmAccountRecoveryWithEntryPoint(
      entryPoint: AccountRecoveryMergeEntryPoint,
    ): Promise<boolean> {
      dispatch(updateAccountRecoveryMergeEntryPoint(entryPoint));
      return checkIsRecoveryRequired();
    },

    /** Has a code sent to the other account's e-mail, and names the screen that asks for it. */
    async startAccountRecovery() {
      await startMerge({ application_id: getApplicationId() }).unwrap();
      return 'CompleteEmailAccountRecoveryMerge' as const;
    },
    isStartAccountRecoveryLoading: started.isLoading,
    /** Where the code went, with most of the address hidden. */
    codeSentTo: started.data?.email,

    async mergeAccounts(otp: string): Promise<void> {
      try {
        await verifyMerge({ application_id: getApplicationId(), otp }).unwrap();
      } catch (error) {
        // The reply to a merge may have got lost, and then no code is right any more.
        const isStillRequired = await checkIsRecoveryRequired().catch(() => true);
        if (isStillRequired) throw error;
        logger.info('The accounts were merged already');
      }
    },
  };
}
