/*
 * Copies the home and mailing address from the application to the profile, and tells the customer
 * if either couldn't be saved.
 */
import { showErrorModal } from '@/core/app/appSlice';
import { COUNTRY_CODE } from '@/core/forms/address/countryCodes';
import {
  selectApplicationPersonHomeAddress,
  selectApplicationPersonMailingAddress,
} from '@/core/onboarding/applicationSelectors';
import {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
} from '@/core/profile/profileMutations';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Gives the profile the addresses that the customer has just applied with. */
export function useUpdateProfileAddressOpenFromApplication() {
  const getHomeAddress = useLazySelector(selectApplicationPersonHomeAddress);
  const getMailingAddress = useLazySelector(selectApplicationPersonMailingAddress);
  const [updateHomeAddress] = useUpdateProfileUserOpenHomeAddressMutation();
  const [updateMailingAddress] = useUpdateProfileUserOpenMailingAddressMutation();
  const dispatch = useAppDispatch();

  return async (): Promise<void> => {
    const home = getHomeAddress();
    // Without a home address there is nothing to fall back on for the mailing address either, so
    // it stops before the first request.
    if (!home) throw new Error('Home address is required');
    const country = { country_code: COUNTRY_CODE.US };
    const mailing = getMailingAddress() ?? home;
    // The updates run one after the other and report errors as values. If the home address fails
    // and the mailing address succeeds, the second is still saved and one modal covers both.
    const { error: homeError } = await updateHomeAddress({ ...home, ...country });
    const { error: mailingError } = await updateMailingAddress({ ...mailing, ...country });
    // Past this line at least one address is missing from the profile, yet the promise resolves,
    // so the caller carries on.
    if (!homeError && !mailingError) return;
    // In place of the general message, which would make the customer doubt all the rest.
    dispatch(
      showErrorModal({
        headerText: templateTs1('accountRecoveryMergeAddressNotSavedHeader'),
        subheaderText: templateTs1('accountRecoveryMergeAddressNotSavedSubheader'),
      }),
    );
  };
}
