import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { AddressFormSchema, FormAddress } from '@/core/forms/address/addressShapes';
import { AddressFormBase } from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { templateTs1 } from '@/core/strings/templateTs1';

interface Props {
  /** Where the header doesn't say what is asked for. */
  title?: string;
  allowPoBoxes?: boolean;
  initialAddress?: FormAddress;
  onSubmit: (address: AddressFormSchema) => void;
  buttonText?: string;
  buttonColor?: ButtonColor;
  backgroundColor?: ColorKey;
  buttonAnalytics: string;
  isLoading?: boolean;
  testID?: string;
}

/** Where the customer works. */
export function EmployerAddressForm(props: Props) {
  const {
    allowPoBoxes = false,
    initialAddress,
    onSubmit,
    isLoading = false,
    testID = 'employer-address-form',
    backgroundColor,
    buttonColor,
    buttonAnalytics,
    buttonText,
    title,
  } = props;
  const form = useAddressForm({
    initialFormState: initialAddress,
    allowPOBoxes: allowPoBoxes,
    startsWithFirstState: false,
  });
  const { isValid, isSubmitting } = form.formState;
  const layout = useRef<ScrollViewInstance>(null);
  return (
    <ScrollLayout
      backgroundColor={backgroundColor}
      scrollViewRef={layout}
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          color={buttonColor}
          disabled={!isValid}
          loading={isLoading || isSubmitting}
          analytics={[buttonAnalytics]}
          onPress={() => void form.handleSubmit(onSubmit)()}
          testID={`${testID}-submit-button`}
        >
          {buttonText ?? templateTs1('done')}
        </Button>
      }
      testID={testID}
    >
      {title ? <PageTitle title={title} /> : null}
      <AddressFormBase
        form={form}
        product="Invest"
        isLoading={isLoading}
        fiveDigitPostalCodeOnly
        // The list of states would open below the edge of the screen.
        onToggleStates={(isOpen) => isOpen && layout.current?.scrollToEnd({ animated: true })}
        testID={testID}
      />
    </ScrollLayout>
  );
}
