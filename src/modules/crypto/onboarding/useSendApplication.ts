import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  activeCryptoApplicationId,
  useGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationsQuery,
  useSubmitCryptoOnboardingApplicationAgreementsMutation,
  useSubmitCryptoOnboardingApplicationMutation,
} from '@/domain/crypto/cryptoApplicationsApi';
import { GeneralSessionError } from '@/domain/onboarding/onboardingErrors';
import type { Outcome } from './nextPage';

const logger = new EnhancedLogger({ namespace: 'CryptoInAppOnboarding', teamTag: 'CRYPTO' });

/**
 * Gives a function that sends the application with the agreements and waits until the customer has the account,
 * or is told otherwise. It never fails, and ends with nothing where the page has gone meanwhile.
 */
export function useSendApplication() {
  const submit = useSubmitWithAgreements();
  const [pollApplication] = usePromisifiedPolling({
    query: useGetCryptoApplicationQuery,
    pollingInterval: 2 * ONE_SEC_IN_MS,
    pollingMaxIteration: 10,
  });
  const pollForEnrollment = usePollForEnrollment({
    enrollment: 'vantu_crypto',
    logger,
  });

  return async (): Promise<Outcome | undefined> => {
    try {
      const { state } = await pollApplication(
        { application_id: await submit() },
        (application) => application.state === 'DECLINED' || application.state === 'APPROVED',
      );
      if (state === 'DECLINED') return 'APPLICATION_DECLINED';
      if (state !== 'APPROVED') return 'APPLICATION_PENDING';
      await pollForEnrollment();
      return 'APPLICATION_APPROVED';
    } catch (error) {
      if (!(error instanceof PollingError)) {
        logger.error('Unexpected error during crypto application submission', { error });
        return 'ERROR';
      }
      if (error.type === 'UNINITIALIZED') return undefined;
      if (error.type === 'REACHED_MAX_ITERATION') return 'ENROLLMENT_TIMEOUT';
      logger.error('Polling error during crypto application submission', { error });
      return 'ERROR';
    }
  };
}

/** No application goes in without the record of what was agreed to, and when. */
function useSubmitWithAgreements() {
  const [readApplications] = useLazyGetCryptoApplicationsQuery();
  const [readApplication] = useLazyGetCryptoApplicationQuery();
  const [acceptAgreements] = useSubmitCryptoOnboardingApplicationAgreementsMutation();
  const [submit] = useSubmitCryptoOnboardingApplicationMutation();

  return async (): Promise<string> => {
    // Whoever took long over their e-mail may have outlasted what was known of the application.
    const list = await readApplications(undefined, true).unwrap();
    const application_id = activeCryptoApplicationId(list);
    if (!application_id) {
      throw new GeneralSessionError('Application is empty, should not be by now');
    }
    const { accepted_tcs } = await readApplication({ application_id }, true).unwrap();
    if (!accepted_tcs?.zero_hash_tcs) {
      throw new GeneralSessionError(
        'Terms and conditions or zero_hash_tcs is empty, should not be by now',
      );
    }
    const { name, version, url } = accepted_tcs.zero_hash_tcs;
    const zero_hash_tcs = { name, version, url, accepted_at: new Date().toISOString() };
    await acceptAgreements({ application_id, tcs: { accepted_tcs: { zero_hash_tcs } } }).unwrap();
    await submit({ application_id }).unwrap();
    return application_id;
  };
}
