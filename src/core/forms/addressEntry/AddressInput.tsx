import type { Ref } from 'react';
import { useFormContext } from 'react-hook-form';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetCloseAction } from 'vantu-ui/organisms/actionSheet/ActionSheetHeader';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { type SheetHandle, useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AddressFormSchema, FormAddress } from '../address/addressShapes';
import { formatAddress } from '../address/formatAddress';
import { useFormValues } from '../useFormValues';
import { AddressFormBase, type AddressFormProps, AddressSubmitButton } from './AddressFormBase';
import { AddressInputBox } from './AddressInputBox';
import { useAddressForm } from './useAddressForm';

interface AddressInputProps {
  /** The field of the host's form that holds the address. */
  name: string;
  inputPlaceholder: string;
  editAddressSheetTitle: string;
  buttonColor?: ButtonColor;
  allowsEnterAddressManually?: boolean;
  product?: ProductName;
  testID: string;
}

/** An address field of a form: it shows the address, and a press opens a sheet to enter it. */
export function AddressInput(props: AddressInputProps) {
  const {
    name,
    inputPlaceholder,
    editAddressSheetTitle,
    testID,
    allowsEnterAddressManually = true,
    buttonColor,
    product,
  } = props;
  const { setValue } = useFormContext();
  const address: FormAddress | undefined = useFormValues()[name];
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  return (
    <>
      <AddressInputBox>
        <InputCell
          leftColumnPrimaryLabel={inputPlaceholder}
          leftColumnSecondaryLabel={address && formatAddress(address)}
          hapticFeedback
          onPress={openSheet}
          testID={testID}
        />
      </AddressInputBox>
      <AutoCompleteAddressFormSheet
        actionSheetRef={actionSheetRef}
        headerText={editAddressSheetTitle}
        headerCloseAction={{
          onCloseActionPress: closeSheet,
          analytics: ['AddressFormSheetDismissed'],
        }}
        initialFormState={address}
        allowInitialValue
        fiveDigitPostalCodeOnly
        allowsEnterAddressManually={allowsEnterAddressManually}
        buttonText={templateTs1('done')}
        buttonColor={buttonColor}
        product={product}
        backgroundColor="backgroundSecondary"
        updateAddress={(next) =>
          setValue(name, next, { shouldDirty: true, shouldTouch: true, shouldValidate: true })
        }
        onDone={closeSheet}
        testID={`${testID}-sheet`}
      />
    </>
  );
}

interface ContentProps extends AddressFormProps {
  allowsEnterAddressManually?: boolean;
  backgroundColor?: ColorKey;
  updateAddress: (address: AddressFormSchema) => void;
  /** Run after the address was handed over; closes the sheet. */
  onDone: () => void;
}

interface AutoCompleteAddressFormSheetProps extends ContentProps {
  actionSheetRef: Ref<SheetHandle>;
  headerText: string;
  headerCloseAction: SheetCloseAction;
}

/** An address form in a sheet over the screen. */
export function AutoCompleteAddressFormSheet(props: AutoCompleteAddressFormSheetProps) {
  const { actionSheetRef, headerText, headerCloseAction, ...content } = props;
  const { backgroundColor, testID = 'address-form-sheet' } = content;
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['AddressFormSheet']}
      snapPoints={['90%']}
      headerText={headerText}
      headerCloseAction={headerCloseAction}
      backgroundColor={backgroundColor}
      testID={testID}
    >
      <SheetContent {...content} testID={testID} />
    </ActionSheet>
  );
}

function SheetContent({ backgroundColor, updateAddress, onDone, ...props }: ContentProps) {
  const { testID = '' } = props;
  const form = useAddressForm({ ...props, startsWithFirstState: false });
  const submit = (address: AddressFormSchema) => {
    updateAddress(address);
    onDone();
  };
  return (
    <ActionSheetScrollLayout
      backgroundColor={backgroundColor}
      keyboardShouldPersistTaps="handled"
      footer={<AddressSubmitButton {...props} form={form} onSubmit={submit} />}
    >
      <AddressFormBase {...props} form={form} testID={testID} />
    </ActionSheetScrollLayout>
  );
}
