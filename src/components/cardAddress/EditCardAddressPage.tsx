/*
 * Takes a billing address from a form, has it verified, and reports it together with the suggested
 * spelling where that can be used. A failed or missing verification doesn't stop the customer:
 * onVerified is called all the same, with the address as entered.
 */
import { useNavigation } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import {
  convertApplicationAddressToFormAddress,
  convertFormAddressToApplicationAddress,
  type FormAddress,
  type VerifiedUSPSAddress,
} from '@/core/forms/address/addressShapes';
import { AddressForm } from '@/core/forms/addressEntry/AddressForm';
import { canSubmitSuggestedAddress } from '@/core/forms/addressVerification/addressValidationConfig';
import type { Logger } from '@/core/logger/baseLogger';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** An address as entered, and where that differs as the post writes it. */
export type AddressChoice = { billingAddress: FormAddress; verifiedUSPSAddress?: FormAddress };

type Verification = { is_success: boolean; suggested_address?: VerifiedUSPSAddress };

interface Props {
  initialAddress?: FormAddress;
  product: ProductName;
  /** Asks the post; nothing where it couldn't be asked. */
  verify: (address: ApplicationAddress) => Promise<Verification | undefined>;
  onVerified: (choice: AddressChoice) => void;
  logger: Pick<Logger, 'info'>;
  testID: string;
}

/** Nothing is mailed there, so that the address only has to be the one the bank knows. */
export function EditCardAddressPage(props: Props) {
  const { initialAddress, product, verify, onVerified, logger, testID } = props;
  const navigation = useNavigation();

  const submit = async (billingAddress: FormAddress) => {
    // Only the request gets this shape; onVerified gets the form's own.
    const address = {
      ...convertFormAddressToApplicationAddress(billingAddress),
      country_code: 'USA',
    };
    const reply = await verify(address);
    // The customer may have left while the reply was on its way. Going on would call onVerified
    // from a screen that is no longer in front.
    if (!navigation.isFocused()) return;
    const suggestion = reply?.suggested_address;
    const isUsable = canSubmitSuggestedAddress(suggestion);
    if (reply) {
      // Logs the outcome only, not the address.
      logger.info(
        `Verified address response. Success: ${reply.is_success}. CanSubmitSuggestion: ${isUsable}`,
      );
    }
    // A suggestion counts only if the reply is a success, has one, and it passes the check. With
    // is_success false, even a usable suggestion is dropped. Here the country comes before the
    // spread, so a country_code in the suggestion would win over USA.
    const verifiedUSPSAddress =
      reply?.is_success && suggestion && isUsable
        ? convertApplicationAddressToFormAddress({ country_code: 'USA', ...suggestion })
        : undefined;
    onVerified({ billingAddress, verifiedUSPSAddress });
  };
  return (
    <AddressForm
      header={templateTs1('editDebitCardMailingAddressHeader')}
      buttonText={templateTs1('continue')}
      initialFormState={initialAddress}
      allowInitialValue
      allowPOBoxes
      product={product}
      onSubmit={submit}
      testID={testID}
    />
  );
}
