import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { HEADER_HEIGHT, NavigationHeader } from 'vantu-ui/organisms/header/NavigationHeader';
import type { FormAddress } from '../address/addressShapes';
import type { AddressValidation } from '../addressVerification/useAddressValidation';
import { AddressCheckDialogs, AddressCheckFailure } from './AddressConfirmation';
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
  const form = useAddressForm({ ...fields, startsWithFirstState: false });
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm,
  });
  return (
    <>
      <NavigationHeader title={headerText} canGoBack crossAsBack goBack={onDismiss} />
      <ActionSheetScrollLayout
        headerHeight={useSafeInsets().top + HEADER_HEIGHT}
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
        <AddressFormBase
          {...fields}
          form={form}
          autoFocus={!fields.initialFormState}
          testID={testID}
        />
        <AddressCheckFailure failure={failure} testID={testID} />
      </ActionSheetScrollLayout>
      <AddressCheckDialogs
        validation={validation}
        allowOriginalAddress={allowOriginalAddress}
        confirmEntered={confirmEntered}
        offer={offer}
        product={product}
        testID={testID}
      />
    </>
  );
}
