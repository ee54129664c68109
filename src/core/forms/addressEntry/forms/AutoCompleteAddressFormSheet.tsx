/*
 * Shows an address form with its submit button in an action sheet. The outer component sets up the
 * sheet and its header, and SheetContent makes the form and gives the same object to the fields
 * and to the button in the footer. A submitted address goes to `updateAddress`, and `onDone`
 * follows.
 */
import type { Ref } from 'react';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetCloseAction } from 'vantu-ui/organisms/actionSheet/actionSheetHeaderProps';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { AddressFormSchema } from '@/core/forms/address/types';
import { useAddressForm } from '../useAddressForm';
import { AddressFormBase } from './AddressFormBase';
import { AddressSubmitButton } from './AddressSubmitButton';
import type { AddressFormProps } from './addressFormProps';

interface ContentProps extends AddressFormProps {
  allowsEnterAddressManually?: boolean;
  backgroundColor?: ColorKey;
  updateAddress: (address: AddressFormSchema) => void;
  /** Run after the address was handed over; closes the sheet. */
  onDone: () => void;
}

interface AutoCompleteAddressFormSheetProps extends ContentProps {
  /**
   * The caller holds this handle and opens the sheet through it; nothing here opens it.
   */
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

/**
 * A component of its own, so that the form's state belongs to the sheet's content and lasts as
 * long as that stays mounted.
 */
function SheetContent({ backgroundColor, updateAddress, onDone, ...props }: ContentProps) {
  const { testID = '' } = props;
  // `startsWithFirstState` comes after the spread, so the props can't change it.
  const form = useAddressForm({ ...props, startsWithFirstState: false });
  // The order matters: if `updateAddress` throws, `onDone` isn't reached and the sheet isn't
  // closed. A promise from `updateAddress` would not be waited for.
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
