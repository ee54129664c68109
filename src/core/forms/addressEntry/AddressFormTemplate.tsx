import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FormAddress } from '../address/addressShapes';
import type { AddressValidation } from '../addressVerification/useAddressValidation';
import { VerifyAddressModal } from '../addressVerification/VerifyAddressModal';
import { AddressFormBase, type AddressFormProps, AddressSubmitButton } from './AddressFormBase';
import { useAddressForm } from './useAddressForm';
import { useConfirmAddress } from './useConfirmAddress';

export interface AddressFormTemplateProps extends AddressFormProps {
  headerText: string;
  /** Checks the address before it is confirmed. */
  validation?: AddressValidation;
  /** Lets the customer keep what was entered where the post writes it otherwise. */
  allowOriginalAddress?: boolean;
  onConfirm: (address: FormAddress) => void;
  onDismiss: () => void;
}

/** Enters an address, checks it and hands it over once the customer has confirmed it. */
export function AddressFormTemplate(props: AddressFormTemplateProps) {
  const { headerText, validation, allowOriginalAddress, onConfirm, onDismiss, ...fields } = props;
  const { testID = 'address-form', product } = fields;
  const form = useAddressForm(fields);
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm,
  });
  const AddressValidationModal = validation?.[1].AddressValidationModal;
  return (
    <>
      <NavigationHeader title={headerText} canGoBack crossAsBack goBack={onDismiss} />
      <ActionSheetScrollLayout
        keyboardShouldPersistTaps="handled"
        footer={
          <AddressSubmitButton
            {...fields}
            allowInitialValue={fields.allowInitialValue ?? true}
            form={form}
            onSubmit={submit}
            testID={testID}
          />
        }
        testID={testID}
      >
        <AddressFormBase {...fields} form={form} testID={testID} />
        {failure ? (
          <TextInputTooltip
            isError
            tooltip={templateTs1(
              failure === 'refused' ? 'addressFormRefusedText' : 'addressFormNotCheckedText',
            )}
            testID={`${testID}-check`}
          />
        ) : null}
      </ActionSheetScrollLayout>
      {AddressValidationModal ? (
        <AddressValidationModal product={product} onContinue={confirmEntered} />
      ) : null}
      <VerifyAddressModal
        {...offer}
        title={templateTs1('confirmYourAddress')}
        canSubmit
        onEdit={offer.onDismiss}
        onUseOriginal={
          allowOriginalAddress
            ? () => {
                offer.onDismiss();
                confirmEntered();
              }
            : undefined
        }
        product={product}
        testID={`${testID}-suggestion`}
      />
    </>
  );
}
