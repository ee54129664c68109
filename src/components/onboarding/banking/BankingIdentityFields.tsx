import { useFormContext, useFormState } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import { TaxIdField } from '../TaxIdField';

interface Props {
  /** What the application lets be changed. */
  isEditable?: Record<'ssn' | 'dob', boolean>;
  autoFocusWithDelay?: boolean;
  /** The enter key of the last field goes on. */
  onSubmit?: () => void;
  product?: ProductName;
  testID: string;
}

const ALL = { ssn: true, dob: true };

/** The tax id and the date of birth in the form around it. */
export function BankingIdentityFields(props: Props) {
  const { isEditable = ALL, autoFocusWithDelay, onSubmit, product = 'Cash', testID } = props;
  const { control, setFocus, setValue } = useFormContext<
    Partial<IdentityInfo>,
    unknown,
    IdentityInfo
  >();
  // The form around it stays the same record, so what it says of its state is as old as the first page.
  const { isSubmitting } = useFormState({ control });
  return (
    <Box gap="s">
      <TaxIdField
        control={control}
        editable={isEditable.ssn && !isSubmitting}
        autoFocusWithDelay={autoFocusWithDelay}
        onEnterKeyPress={() => setFocus('dateOfBirth')}
        product={product}
        testID={`${testID}-ssn-or-itin-input`}
      />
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
        onEnterKeyPress={onSubmit}
        product={product}
        testID={`${testID}-date-of-birth-input`}
      />
    </Box>
  );
}
