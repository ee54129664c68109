import type { FormAddress } from '@/core/forms/address/addressShapes';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import {
  AddressFormBase,
  type AddressFormProps,
  AddressSubmitButton,
} from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import type { AddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { OnboardingPage } from './OnboardingPage';

interface Props
  extends Pick<
    AddressFormProps,
    | 'allowPOBoxes'
    | 'altErrorMessages'
    | 'buttonColor'
    | 'buttonText'
    | 'fiveDigitPostalCodeOnly'
    | 'product'
  > {
  title: string;
  /** What is known or was picked so far. */
  address?: FormAddress;
  /** A flow that checks no addresses gives none. */
  validation?: AddressValidation;
  onConfirm: (address: FormAddress) => unknown;
  isSaving: boolean;
  editMode?: boolean;
  withProgressBar?: boolean;
  withBanner?: boolean;
  testID: string;
}

/** Completes or corrects an address, has it checked and hands it over. */
export function EditAddressPage(props: Props) {
  const {
    title,
    address,
    allowPOBoxes,
    validation,
    isSaving,
    product,
    testID,
    editMode,
    withProgressBar,
    withBanner,
    altErrorMessages,
    fiveDigitPostalCodeOnly,
    buttonText,
    buttonColor,
    onConfirm,
  } = props;
  const form = useAddressForm({
    initialFormState: address,
    allowPOBoxes,
    startsWithFirstState: false,
  });
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm,
  });
  return (
    <>
      <OnboardingPage
        title={title}
        editMode={editMode}
        withProgressBar={withProgressBar}
        withBanner={withBanner}
        footer={
          <AddressSubmitButton
            form={form}
            allowInitialValue
            isLoading={isSaving}
            buttonText={buttonText}
            buttonColor={buttonColor}
            product={product}
            onSubmit={submit}
            testID={testID}
          />
        }
        testID={`${testID}-screen`}
      >
        <AddressFormBase
          form={form}
          isLoading={isSaving}
          altErrorMessages={altErrorMessages}
          fiveDigitPostalCodeOnly={fiveDigitPostalCodeOnly}
          product={product}
          testID={testID}
        />
        <AddressCheckFailure failure={failure} testID={testID} />
      </OnboardingPage>
      <AddressCheckDialogs
        validation={validation}
        allowOriginalAddress
        confirmEntered={confirmEntered}
        offer={offer}
        product={product}
        testID={testID}
      />
    </>
  );
}
