/*
 * Shows one address of a surrounding react-hook-form form as a pressable cell and edits it in a
 * sheet. The address is read from the host's values under `name`, both for the cell's second label
 * and as the sheet's starting values. The sheet has a form of its own, so the host gets nothing
 * until the address is submitted there; `setValue` then writes it whole and the sheet closes.
 */
import { useFormContext } from 'react-hook-form';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { formatAddress } from '@/core/forms/address/formatAddress';
import type { FormAddress } from '@/core/forms/address/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AutoCompleteAddressFormSheet } from '../forms/AutoCompleteAddressFormSheet';
import { useFormValues } from '../useFormValues';
import { AddressInputBox } from './AddressInputBox';

interface AddressInputProps {
  /** The field of the host's form that holds the address. */
  name: string;
  /**
   * Stays the cell's primary label once there is an address, which then appears as the secondary
   * one.
   */
  inputPlaceholder: string;
  editAddressSheetTitle: string;
  buttonColor?: ButtonColor;
  allowsEnterAddressManually?: boolean;
  product?: ProductName;
  testID: string;
}

/** An address field of a form: it shows the address, and a press opens a sheet to enter it. */
export function AddressInput(props: AddressInputProps) {
  const { name, inputPlaceholder, editAddressSheetTitle, testID, ...sheet } = props;
  const { allowsEnterAddressManually = true, buttonColor, product } = sheet;
  // Needs a FormProvider above, or there is no context to take `setValue` from. By itself
  // `setValue` neither marks a field dirty or touched nor validates it, so the call below asks for
  // all three.
  const { setValue } = useFormContext();
  // Undefined while the host has no address; the cell then has no secondary label.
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
