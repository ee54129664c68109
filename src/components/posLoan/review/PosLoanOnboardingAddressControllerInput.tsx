import { useController, useFormContext } from 'react-hook-form';
import { InputCell } from 'vantu-ui/molecules/cells/InputCell';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { AddressInputBox } from '@/core/forms/addressEntry/AddressInputBox';
import { useFormValues } from '@/core/forms/useFormValues';

interface Props {
  /** The field of the host's form that holds the address. */
  name: string;
  inputPlaceholder: string;
  onPressToNavigate: () => void;
  disabled?: boolean;
  testID: string;
}

/** An address field of a form that is filled in on a screen of its own. */
export function PosLoanOnboardingAddressControllerInput(props: Props) {
  const { name, inputPlaceholder, onPressToNavigate, disabled = false, testID } = props;
  const address: FormAddress | undefined = useFormValues()[name];
  const { field } = useController({ control: useFormContext().control, name });
  return (
    <AddressInputBox isDisabled={disabled}>
      <InputCell
        leftColumnPrimaryLabel={inputPlaceholder}
        leftColumnSecondaryLabel={address && formatAddress(address)}
        disabled={disabled}
        ref={field.ref}
        hapticFeedback
        onPress={onPressToNavigate}
        testID={testID}
      />
    </AddressInputBox>
  );
}
