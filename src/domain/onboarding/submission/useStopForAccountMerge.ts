import { useNavigation } from '@react-navigation/native';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAccountRecoveryMerge } from '../accountMerge/useAccountRecoveryMerge';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';

const logger = baseLogger.extend('Onboarding');

/**
 * For an applicant who is a customer already: gives a function that sends whoever has a second account
 * to where the two become one, and says whether it did.
 */
export function useStopForAccountMerge() {
  const navigation = useNavigation();
  const { confirmAccountRecoveryWithEntryPoint } = useAccountRecoveryMerge();
  const isMergeRequired = useAsyncLoader(confirmAccountRecoveryWithEntryPoint, {
    variant: 'translucent',
  });

  return async (): Promise<boolean> => {
    try {
      if (!(await isMergeRequired('walletDDACrossSell'))) return false;
    } catch (error) {
      // The back end looks for a second account too when it decides.
      logger.error('Account recovery error, ', { error });
      return false;
    }
    const params = { screen: 'ConfirmEmailAccountRecoveryMerge' };
    openOnboardingRoute(navigation, { name: 'AccountRecovery', params });
    return true;
  };
}
