import { type ReactNode, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { AddressFormSchema } from '../address/addressShapes';
import { AddressFormBase, type AddressFormProps, AddressSubmitButton } from './AddressFormBase';
import { useAddressForm } from './useAddressForm';

interface Props extends Omit<AddressFormProps, 'allowInitialValue' | 'buttonColor' | 'buttonText'> {
  header?: ReactNode;
  headerHeight?: number;
  submitButtonText?: string;
  isLoadingSubmitButton?: boolean;
  /** Shown below the fields. */
  children?: ReactNode;
  onSubmit: (address: AddressFormSchema) => unknown;
}

/** An address form that fills the screen below the host's own header. */
export function FullScreenAddressForm(props: Props) {
  const {
    header,
    headerHeight,
    submitButtonText,
    isLoadingSubmitButton,
    children,
    onSubmit,
    testID = 'full-screen-address-form',
    ...fields
  } = props;
  const form = useAddressForm(fields);
  const layout = useRef<ScrollViewInstance>(null);
  return (
    <ScrollLayout
      headerHeight={headerHeight}
      header={header}
      backgroundColor="translucent"
      scrollViewRef={layout}
      keyboardShouldPersistTaps="handled"
      footer={
        <AddressSubmitButton
          form={form}
          allowInitialValue
          buttonText={submitButtonText}
          isLoading={isLoadingSubmitButton}
          product={fields.product}
          onSubmit={onSubmit}
          testID={testID}
        />
      }
      testID={testID}
    >
      <AddressFormBase
        {...fields}
        form={form}
        isLoading={fields.isLoading || isLoadingSubmitButton}
        // The list of states would open below the edge of the screen.
        onToggleStates={(isOpen) => isOpen && layout.current?.scrollToEnd({ animated: true })}
        testID={testID}
      />
      {children}
    </ScrollLayout>
  );
}
