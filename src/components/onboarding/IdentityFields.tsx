import { useFormContext, useFormState } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import { TaxIdField, type TaxIdHelp } from './TaxIdField';
import './strings';

interface Props extends TaxIdHelp {
  /** What the application lets be changed. */
  isEditable?: Record<'ssn' | 'dob', boolean>;
  autoFocusWithDelay?: boolean;
  /** The enter key of the last field goes on. */
  onSubmit?: () => void;
  product?: ProductName;
  /** Begins the test ids of both. */
  testID: string;
}

const ALL = { ssn: true, dob: true };

/** The date of birth and the tax id in the form around them. */
export function IdentityFields(props: Props) {
  const {
    isEditable = ALL,
    autoFocusWithDelay,
    onSubmit,
    product = 'Cash',
    testID,
    ssnLabel,
    helperText,
    onNoSsnPress,
  } = props;
  const { control, setFocus, setValue } = useFormContext<
    Partial<IdentityInfo>,
    unknown,
    IdentityInfo
  >();
  // The form around them stays the same record, so what it says of its state is as old as the first page.
  const { isSubmitting } = useFormState({ control });
  return (
    <Box gap="s">
      <DateOfBirthControllerTextInput
        control={control}
        name="dateOfBirth"
        label={templateTs1('dateOfBirthPlaceholderText')}
        editable={isEditable.dob && !isSubmitting}
        onClearPress={
          isEditable.dob
            ? () => setValue('dateOfBirth', '', { shouldDirty: true, shouldValidate: true })
            : undefined
        }
        autoFocusWithDelay={autoFocusWithDelay}
        onEnterKeyPress={() => setFocus('ssnOrItin')}
        product={product}
        testID={`${testID}-date-of-birth-input`}
      />
      <TaxIdField
        control={control}
        editable={isEditable.ssn && !isSubmitting}
        ssnLabel={ssnLabel}
        helperText={helperText}
        onNoSsnPress={onNoSsnPress}
        onEnterKeyPress={onSubmit}
        product={product}
        testID={`${testID}-${ssnLabel ? 'ssn' : 'ssn-or-itin'}-input`}
      />
    </Box>
  );
}
