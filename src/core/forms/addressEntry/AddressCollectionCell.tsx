import { type Ref, useEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useModal } from '@/core/hooks/useModal';
import type { FormAddress } from '../address/addressShapes';
import { formatAddress } from '../address/formatAddress';
import { AddressFormTemplate, type AddressFormTemplateProps } from './AddressFormTemplate';
import { AddressInputBox } from './AddressInputBox';

interface AddressCollectionCellProps
  extends Omit<AddressFormTemplateProps, 'headerText' | 'initialFormState' | 'onDismiss'> {
  label: string;
  initialAddressValue?: FormAddress;
  disabled?: boolean;
  /** Lets a form lead there while the address is missing. */
  ref?: Ref<HostInstance>;
  testID: string;
}

/** Shows an address; a press opens a form to enter or change it. */
export function AddressCollectionCell(props: AddressCollectionCellProps) {
  const { label, initialAddressValue, disabled = false, ref, onConfirm, testID, ...form } = props;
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
          ref={ref}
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

interface AddressFormModalProps extends AddressFormTemplateProps {
  isVisible: boolean;
}

/** An address form over the whole screen. */
export function AddressFormModal({ isVisible, ...template }: AddressFormModalProps) {
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const hideValidation = template.validation?.[1].hideModal;
  useEffect(() => {
    if (isVisible) return openSheet();
    closeSheet();
    hideValidation?.();
  }, [isVisible, openSheet, closeSheet, hideValidation]);
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      analytics={['AddressFormSheet']}
      snapPoints={['100%']}
      hideHandle
      hasHeader={false}
      isDismissible={['CloseButton']}
      accessibilityLabel={template.headerText}
      onDismiss={template.onDismiss}
      testID={template.testID}
    >
      <AddressFormTemplate {...template} />
    </ActionSheet>
  );
}
