import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  convertApplicationAddressToFormAddress,
  convertFormAddressToApplicationAddress,
  type FormAddress,
} from '@/core/forms/address/addressShapes';
import { AddressForm } from '@/core/forms/addressEntry/AddressForm';
import { canSubmitSuggestedAddress } from '@/core/forms/addressVerification/addressValidationConfig';
import { baseLogger } from '@/core/logger/baseLogger';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DebitCardRoutes } from '../routes';
import '../strings';

type Props = NativeStackScreenProps<DebitCardRoutes, 'EditDebitCardMailingAddress'>;

const logger = baseLogger.extend('Edit Debit Card Mailing Address');

/** Nothing is mailed there, so that the address only has to be the one the bank knows. */
export function EditDebitCardMailingAddress({ navigation, route }: Props) {
  const findSuggestion = useFindSuggestion();
  const submit = async (billingAddress: FormAddress) => {
    const verifiedUSPSAddress = await findSuggestion(billingAddress);
    if (!navigation.isFocused()) return;
    navigation.navigate('SelectAddress', { billingAddress, verifiedUSPSAddress });
  };
  return (
    <AddressForm
      header={templateTs1('editDebitCardMailingAddressHeader')}
      buttonText={templateTs1('continue')}
      initialFormState={route.params.address}
      allowInitialValue
      allowPOBoxes
      product="Cash"
      onSubmit={submit}
      testID="edit-debit-card-mailing-address-form"
    />
  );
}

/** Gives a function that tells how the post writes an address; nothing also if that can't be found out. */
function useFindSuggestion() {
  const [verify] = useProfileCommandVerifyAddressMutation();
  return async (typed: FormAddress): Promise<FormAddress | undefined> => {
    const address = { ...convertFormAddressToApplicationAddress(typed), country_code: 'USA' };
    const { data } = await verify({ address, address_type: 'MAILING' });
    const suggestion = data?.suggested_address;
    const isUsable = canSubmitSuggestedAddress(suggestion);
    logger.info(
      `Verified address response. Success: ${data?.is_success}. CanSubmitSuggestion: ${isUsable}`,
    );
    if (!data?.is_success || !suggestion || !isUsable) return undefined;
    return convertApplicationAddressToFormAddress({ country_code: 'USA', ...suggestion });
  };
}
