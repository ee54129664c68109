import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { BANKING_USER_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { convertToAddress } from '@/core/forms/address/convertToAddress';
import type { FormAddress } from '@/core/forms/address/types';
import { useDefaultHomeAddressValidation } from '@/core/forms/addressVerification/useDefaultHomeAddressValidation';
import { useDefaultMailingAddressValidation } from '@/core/forms/addressVerification/useDefaultMailingAddressValidation';
import {
  useProfileCommandVerifyAddressMutation,
  useUpdateProfileUserRestrictedHomeAddressMutation,
  useUpdateProfileUserRestrictedMailingAddressMutation,
} from '@/core/profile/profileMutations';
import type { AddressType } from '@/core/profile/types';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** Checks and saves one of the customer's addresses. */
export function useAddressEdit(type: AddressType, onSaved: () => void) {
  const isHome = type === 'HOME';
  const [verify] = useProfileCommandVerifyAddressMutation();
  const [updateHome, home] = useUpdateProfileUserRestrictedHomeAddressMutation();
  const [updateMailing, mailing] = useUpdateProfileUserRestrictedMailingAddressMutation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  const request = ({ address }: Pick<Parameters<typeof verify>[0], 'address'>) =>
    verify({ address, address_type: type }).unwrap();
  const homeValidation = useDefaultHomeAddressValidation({ request });
  const mailingValidation = useDefaultMailingAddressValidation({ request });

  const save = async (entered: FormAddress) => {
    const address = convertToAddress(entered);
    const reply = await (isHome ? updateHome(address) : updateMailing(address));
    // A failure has been shown, and the form keeps what was entered.
    if (reply.error) return;
    // The checking account has its own copy.
    dispatch(vantuApi.util.invalidateTags([BANKING_USER_CACHE_TAG]));
    onSaved();
    toast.show({
      header: isHome ? templateTs1('homeAddressUpdated') : templateTs1('mailingAddressUpdated'),
      product: 'Brand',
    });
  };
  return {
    validation: isHome ? homeValidation : mailingValidation,
    isSaving: home.isLoading || mailing.isLoading,
    save,
  };
}
