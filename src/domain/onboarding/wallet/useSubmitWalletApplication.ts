import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import {
  useUpdateProfileUserOnboardingDOBMutation,
  useUpdateProfileUserOnboardingEmailMutation,
  useUpdateProfileUserOnboardingNameMutation,
  useUpdateProfileUserOnboardingSSNMutation,
  useUpdateProfileUserOpenHomeAddressMutation,
} from '@/core/profile/profileMutations';
import { useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import type { CHECKOUT_CHANNEL } from '../endpoints';
import { useSubmitTamloApplyMutation } from '../onboardingCommandsApi';
import { NotSavedError } from '../onboardingErrors';
import { failedToSend } from '../submission/applicationInDoubt';

/** What isn't given is on file already. */
export type WalletApplicant = {
  homeAddress?: FormAddress;
  email?: string;
  firstLastName?: { firstName: string; lastName: string };
  /** As the fields show them; only sent together. */
  ssnOrItin?: string;
  dateOfBirth?: string;
};

type WalletApplication = WalletApplicant & {
  channel: typeof CHECKOUT_CHANNEL | 'TAMLO_ORGANIC';
  /** A restricted profile can't be changed, and applies as it is. */
  shouldUpdatePII: boolean;
};

const logger = baseLogger.extend('WalletOnboarding');

/** Saves who applies for the wallet, then applies. Nobody applies with details that weren't saved. */
export function useSubmitWalletApplication() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const getAttribution = useLazySelector(selectAllUtmsWithValue);
  const [updateEmail, emailUpdate] = useUpdateProfileUserOnboardingEmailMutation();
  const [updateHomeAddress, addressUpdate] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateName, nameUpdate] = useUpdateProfileUserOnboardingNameMutation();
  const [updateDob, dobUpdate] = useUpdateProfileUserOnboardingDOBMutation();
  const [updateSsn, ssnUpdate] = useUpdateProfileUserOnboardingSSNMutation();
  const [apply, application] = useSubmitTamloApplyMutation();

  /** Saves all it can, so that the customer hears at once of everything that wasn't taken. */
  const save = async (applicant: WalletApplicant) => {
    const { email, homeAddress, firstLastName, ssnOrItin, dateOfBirth } = applicant;
    const dob = ssnOrItin && dateOfBirth && formatDisplayDateForApplication(dateOfBirth);
    const ssn = dateOfBirth && ssnOrItin && formatDisplaySsnOrItinForApplication(ssnOrItin);
    const updates: [field: keyof WalletApplicant, update: Promise<unknown> | undefined | ''][] = [
      ['email', email && updateEmail({ email }).unwrap()],
      ['homeAddress', homeAddress && updateHomeAddress(convertToAddress(homeAddress)).unwrap()],
      ['firstLastName', firstLastName && updateName(firstLastName).unwrap()],
      ['dateOfBirth', dob && updateDob({ dob }).unwrap()],
      ['ssnOrItin', ssn && updateSsn({ ssn }).unwrap()],
    ];
    const results = await Promise.allSettled(updates.map(([, update]) => update));
    const failed = updates.flatMap(([field], index) => {
      const result = results[index];
      if (result?.status !== 'rejected') return [];
      logger.error(`Update ${field} command failed`, { error: result.reason });
      return [{ field, error: result.reason }];
    });
    const refused = failed.filter(({ error }) => !isReplyLost(error) && !isNotSent(error));
    if (refused.length > 0) throw new NotSavedError(refused.map(({ field }) => field));
    // Nothing is wrong with what wasn't heard.
    if (failed[0]) throw failed[0].error;
  };

  /** Gives the application's status. */
  const submitWalletApplication = async ({
    channel,
    shouldUpdatePII,
    ...applicant
  }: WalletApplication): Promise<string> => {
    if (shouldUpdatePII) await save(applicant);
    const { application_status } = await apply({
      // Whoever comes on their own may have an application, but for another product.
      application_id: channel === 'TAMLO_ORGANIC' ? undefined : getApplicationId(),
      attribution: getAttribution(),
      channel,
    })
      .unwrap()
      .catch((error: unknown) => {
        logger.error('Submit Wallet Application failed', { error });
        return failedToSend(error);
      });
    return application_status;
  };
  const steps = [emailUpdate, addressUpdate, nameUpdate, dobUpdate, ssnUpdate, application];
  const isLoading = steps.some((step) => step.isLoading);
  return { submitWalletApplication, isLoading };
}
