import { useState } from 'react';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { formatAddress } from '@/core/forms/address/formatAddress';
import type { FormAddress } from '@/core/forms/address/types';
import { useModal } from '@/core/hooks/useModal';
import { AddressFormModal } from '../forms/AddressFormModal';
import type { AddressFormTemplateProps } from '../forms/AddressFormTemplate';
import { AddressInputBox } from './AddressInputBox';

interface AddressCollectionCellProps
  extends Omit<AddressFormTemplateProps, 'headerText' | 'initialFormState' | 'onDismiss'> {
  label: string;
  initialAddressValue?: FormAddress;
  disabled?: boolean;
  testID: string;
}

/** Shows an address; a press opens a form to enter or change it. */
export function AddressCollectionCell(props: AddressCollectionCellProps) {
  const { label, initialAddressValue, disabled = false, onConfirm, testID, ...form } = props;
  const [confirmed, setConfirmed] = useState<FormAddress>();
  const { isVisible, open, close } = useModal();
  const shown = confirmed ?? initialAddressValue;
  return (
    <>
      <AddressInputBox isDisabled={disabled}>
        <InputCell
          leftColumnPrimaryLabel={label}
          leftColumnSecondaryLabel={shown && formatAddress(shown)}
          disabled={disabled}
          hapticFeedback
          onPress={open}
          testID={testID}
        />
      </AddressInputBox>
      <AddressFormModal
        {...form}
        isVisible={isVisible}
        headerText={label}
        initialFormState={shown}
        onConfirm={(address) => {
          setConfirmed(address);
          close();
          onConfirm(address);
        }}
        onDismiss={close}
        testID={`${testID}-form`}
      />
    </>
  );
}
