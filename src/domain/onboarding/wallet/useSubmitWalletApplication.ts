import { isApplicationClosedApiError } from '@/core/api/apiErrorPredicates';
import { baseLogger } from '@/core/logger/baseLogger';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { type Applicant, useSaveApplicant } from '../answers/useSaveApplicant';
import { useReadLatestApplication } from '../banking/useReadLatestApplication';
import { type CHECKOUT_CHANNEL, ORGANIC_CHANNEL } from '../endpoints';
import { useSubmitTamloApplyMutation } from '../onboardingCommandsApi';
import { ApplicationExpiredError } from '../onboardingErrors';
import { failedToSend } from '../submission/applicationInDoubt';
import { useSubmitTamloApplyMutation as useSubmitThroughHaldenMutation } from './haldenPaymentsApi';

type WalletApplication = Applicant & {
  channel: typeof CHECKOUT_CHANNEL | typeof ORGANIC_CHANNEL;
  /** A restricted profile can't be changed, and applies as it is. */
  shouldUpdatePII: boolean;
  /** The wallet's own back end decides on it, where there is a referral. */
  isThroughHalden?: boolean;
};

const logger = baseLogger.extend('WalletOnboarding');

/** Gives a function that saves who applies for the wallet, applies, and answers the application's status. */
export function useSubmitWalletApplication() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const getAttribution = useLazySelector(selectAllUtmsWithValue);
  const readApplication = useReadLatestApplication();
  const save = useSaveApplicant(logger);
  const [apply] = useSubmitTamloApplyMutation();
  const [applyThroughHalden] = useSubmitThroughHaldenMutation();

  return async ({
    channel,
    shouldUpdatePII,
    isThroughHalden,
    ...applicant
  }: WalletApplication): Promise<string> => {
    if (shouldUpdatePII) await save(applicant);
    // Whoever comes on their own may have an application, but for another product.
    const id = channel === ORGANIC_CHANNEL ? undefined : getApplicationId();
    const details = { attribution: getAttribution(), channel };
    const sent =
      isThroughHalden && id
        ? applyThroughHalden({ referral_id: id, ...details })
        : apply({ application_id: id, ...details });
    const { application_status } = await sent.unwrap().catch(async (error: unknown) => {
      logger.error('Submit Wallet Application failed', { error });
      if (!isApplicationClosedApiError(error)) return failedToSend(error);
      const application = id ? await readApplication() : undefined;
      if (application?.status === ApplicationStatus.Expired) throw new ApplicationExpiredError();
      // It is in since an earlier visit, of which the back end's lists may not tell yet.
      return { application_status: ApplicationStatus.Pending };
    });
    if (application_status !== ApplicationStatus.WalletApproved) {
      logger.error('Application submission failed', { application_status, application_id: id });
    }
    return application_status;
  };
}
