import { selectApplication } from '@/core/onboarding/applicationSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { selectAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import { useCheckDupeAccountV2 } from './useCheckDupeAccountV2';

/** Asks whether the details of the application are those of another account. */
export function useCheckIsAccountRecoveryRequired() {
  const getApplication = useLazySelector(selectApplication);
  const getEntryPoint = useLazySelector(selectAccountRecoveryMergeEntryPoint);
  const [checkDupeAccount] = useCheckDupeAccountV2();

  return async (): Promise<boolean> => {
    const application = getApplication();
    const { first_name, last_name, dob, ssn, phone_number, email, address } =
      application?.people[0] ?? {};
    const reply = await checkDupeAccount({
      ...address,
      application_id: application?.application_id,
      first_name,
      last_name,
      dob,
      ssn,
      phone_number,
      email,
      account_recovery_details: {
        origin: getEntryPoint() === 'onboarding' ? 'ONBOARDING' : 'CROSS_SELL',
        verification_method: 'EMAIL',
      },
    });
    return reply.account_recovery_required;
  };
}
