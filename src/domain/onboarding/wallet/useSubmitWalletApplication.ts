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
import { useSubmitTamloApplyMutation } from '../onboardingCommandsApi';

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
  channel: 'TAMLO_GROVANE_ECOMM' | 'TAMLO_ORGANIC';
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

  const save = (applicant: WalletApplicant) => {
    const { email, homeAddress, firstLastName, ssnOrItin, dateOfBirth } = applicant;
    const updates = [
      email && updateEmail({ email }).unwrap().catch(failedAs('email')),
      homeAddress &&
        updateHomeAddress(convertToAddress(homeAddress)).unwrap().catch(failedAs('home address')),
      firstLastName && updateName(firstLastName).unwrap().catch(failedAs('name')),
    ];
    if (ssnOrItin && dateOfBirth) {
      updates.push(
        updateDob({ dob: formatDisplayDateForApplication(dateOfBirth) })
          .unwrap()
          .catch(failedAs('DOB')),
        updateSsn({ ssn: formatDisplaySsnOrItinForApplication(ssnOrItin) })
          .unwrap()
          .catch(failedAs('SSN')),
      );
    }
    return Promise.all(updates);
  };

  /** Gives the application's status. */
  const submitWalletApplication = async ({
    channel,
    shouldUpdatePII,
    ...applicant
  }: WalletApplication): Promise<string> => {
    if (shouldUpdatePII) await save(applicant);
    try {
      const { application_status } = await apply({
        // Whoever comes on their own may have an application, but for another product.
        application_id: channel === 'TAMLO_ORGANIC' ? undefined : getApplicationId(),
        attribution: getAttribution(),
        channel,
      }).unwrap();
      return application_status;
    } catch (error) {
      logger.error('Submit Wallet Application failed', { error });
      throw error;
    }
  };
  const steps = [emailUpdate, addressUpdate, nameUpdate, dobUpdate, ssnUpdate, application];
  const isLoading = steps.some((step) => step.isLoading);
  return { submitWalletApplication, isLoading };
}

const failedAs = (field: string) => (error: unknown) => {
  logger.error(`Update ${field} command failed`, { error });
  throw error;
};
