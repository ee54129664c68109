import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { ApplicationAddress } from '@/core/profile/types';
import {
  type AddressFormSchema,
  convertApplicationAddressToFormAddress,
  convertToAddress,
  type FormAddress,
} from '../address/addressShapes';
import { addressesMatch } from '../address/compareAddresses';
import type { AddressValidation } from '../addressVerification/useAddressValidation';
import {
  AddressValidationRequestFailedError,
  InvalidAddressError,
} from '../addressVerification/validateAddressBase';

type ConfirmAddress = {
  validation?: AddressValidation;
  /** Shows the address once more also where the post writes it the same. */
  asksAlways?: boolean;
  onConfirm: (address: FormAddress) => void;
};

/** Another try helps only where the address wasn't checked. */
type CheckFailure = 'refused' | 'not checked';

const BAD_REQUEST = 400;

const wasRefused = (error: unknown): boolean =>
  error instanceof AddressValidationRequestFailedError &&
  (error.error as { status?: unknown } | undefined)?.status === BAD_REQUEST;

/**
 * What happens between a form's button and its host: the address is checked, the validation's own modal
 * says what is wrong with it, and one that the post writes otherwise is offered in that form.
 */
export function useConfirmAddress({ validation, asksAlways, onConfirm }: ConfirmAddress) {
  const [entered, setEntered] = useState<AddressFormSchema>();
  const [suggestion, setSuggestion] = useState<ApplicationAddress>();
  const [isOffered, setIsOffered] = useState(false);
  const [failure, setFailure] = useState<CheckFailure>();

  const submit = async (address: AddressFormSchema) => {
    // It would cover what is said below the fields.
    Keyboard.dismiss();
    setEntered(address);
    setFailure(undefined);
    if (!validation) return onConfirm(address);
    const [validate] = validation;
    try {
      const outcome = await validate({ address: convertToAddress(address) });
      const verified =
        outcome && 'verifiedAddress' in outcome ? outcome.verifiedAddress : undefined;
      if (!verified) return onConfirm(address);
      if (!asksAlways && addressesMatch(address, verified)) return confirmVerified(verified);
      setSuggestion(verified);
      setIsOffered(true);
    } catch (error) {
      if (error instanceof InvalidAddressError) return;
      setFailure(wasRefused(error) ? 'refused' : 'not checked');
    }
  };

  const confirmVerified = (verified: ApplicationAddress) =>
    onConfirm(convertApplicationAddressToFormAddress(verified));

  return {
    submit,
    failure,
    confirmEntered: () => entered && onConfirm(entered),
    offer: {
      isVisible: isOffered,
      address: entered,
      verifiedAddress: suggestion,
      onDismiss: () => setIsOffered(false),
      onSubmit: () => suggestion && confirmVerified(suggestion),
    },
  };
}

export type ConfirmedAddress = ReturnType<typeof useConfirmAddress>;
