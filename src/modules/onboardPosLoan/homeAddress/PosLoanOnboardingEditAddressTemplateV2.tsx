import { useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { showNetworkAwareError } from '@/core/device/network';
import type { AddressFormSchema, FormAddress } from '@/core/forms/address/addressShapes';
import { VerifyAddressModal } from '@/core/forms/addressVerification/VerifyAddressModal';
import { AddressVerificationError } from '@/core/forms/addressVerification/validateAddressBase';
import { useModal } from '@/core/hooks/useModal';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PosLoanOnboardingAutoCompleteAddressForm } from './PosLoanOnboardingAutoCompleteAddressForm';

interface Props {
  verifiedHomeAddress: ApplicationAddress | undefined;
  unverifiedHomeAddress: FormAddress | undefined;
  onVerifyHomeAddress: (address: AddressFormSchema) => Promise<void>;
  onAddressConfirmed: () => void;
  testID: string;
}

const ABOVE_FORM = 1000;

/** Edits the field `homeAddress` of the form around it, and asks whether the checked address is right. */
export function PosLoanOnboardingEditAddressTemplateV2(props: Props) {
  const {
    verifiedHomeAddress,
    unverifiedHomeAddress,
    onVerifyHomeAddress,
    testID,
    onAddressConfirmed,
  } = props;
  const { control, setValue } = useFormContext<{ homeAddress?: FormAddress }>();
  const homeAddress = useWatch({ control, name: 'homeAddress' });
  const { verify, isLoading, refusal, confirmation } = useVerifyThenConfirm(onVerifyHomeAddress);

  const confirm = () => {
    confirmation.close();
    if (verifiedHomeAddress) onAddressConfirmed();
  };

  return (
    <>
      <PosLoanOnboardingAutoCompleteAddressForm
        initialFormState={homeAddress}
        allowInitialValue
        fiveDigitPostalCodeOnly
        buttonText={templateTs1('done')}
        product="Loans"
        isLoading={isLoading}
        isAddressVerifyError={refusal.isShown}
        setIsAddressVerifyError={refusal.setIsShown}
        onAddressSelectFromSearch={(address) => setValue('homeAddress', address)}
        onDone={(address) => {
          setValue('homeAddress', address);
          return verify(address);
        }}
        testID={testID}
      />
      <VerifyAddressModal
        isVisible={confirmation.isVisible}
        title={templateTs1('confirmYourAddress')}
        address={unverifiedHomeAddress}
        verifiedAddress={verifiedHomeAddress}
        canSubmit
        onEdit={confirmation.close}
        onSubmit={confirm}
        verifyButtonLabel={templateTs1('confirm')}
        product="Loans"
        zIndex={ABOVE_FORM}
        testID={`${testID}-verify`}
      />
    </>
  );
}

/** Checks an address and then asks the customer; the form stays busy until that is answered. */
function useVerifyThenConfirm(onVerify: (address: AddressFormSchema) => Promise<void>) {
  const dispatch = useAppDispatch();
  const { isVisible, open, close } = useModal();
  const [isLoading, setIsLoading] = useState(false);
  const [isRefused, setIsRefused] = useState(false);

  const verify = async (address: AddressFormSchema) => {
    setIsLoading(true);
    setIsRefused(false);
    try {
      await onVerify(address);
      open();
    } catch (error) {
      setIsLoading(false);
      if (error instanceof AddressVerificationError) return setIsRefused(true);
      await dispatch(showNetworkAwareError());
    }
  };

  return {
    verify,
    isLoading,
    refusal: { isShown: isRefused, setIsShown: setIsRefused },
    confirmation: {
      isVisible,
      close: () => {
        setIsLoading(false);
        close();
      },
    },
  };
}
