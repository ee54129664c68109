import { type Control, useController } from 'react-hook-form';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SsnOrItinControllerTextInput } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import './strings';

export interface TaxIdHelp {
  /** In place of the usual one, where no ITIN is taken. */
  ssnLabel?: string;
  /** In place of the usual words under the field. */
  helperText?: string;
  /** Offered where the applicant can do without one. */
  onNoSsnPress?: () => void;
}

interface Props extends TaxIdHelp {
  control: Control<Partial<IdentityInfo>, unknown, IdentityInfo>;
  editable: boolean;
  product: ProductName;
  onEnterKeyPress?: () => void;
  testID: string;
}

/** Asks for the whole tax id. Of one that is on file only the last four digits show. */
export function TaxIdField(props: Props) {
  const {
    control,
    editable,
    onNoSsnPress,
    product,
    ssnLabel,
    helperText = templateTs1('onboardingSsnOrItinHelperText'),
    onEnterKeyPress,
    testID,
  } = props;
  const { field, fieldState, formState } = useController({ control, name: 'ssnOrItin' });
  // A number that was given before shows its last digits only, and is replaced as a whole.
  const isKept = Boolean(field.value) && field.value === formState.defaultValues?.ssnOrItin;
  const errorText = fieldState.error?.message;
  return (
    <SsnOrItinControllerTextInput
      control={control}
      name="ssnOrItin"
      label={ssnLabel ?? templateTs1('ssnOrItinPlaceholderText')}
      maskFirstFiveDigits={isKept}
      shouldClearOnBackspace={isKept}
      editable={editable}
      isError={errorText !== undefined}
      tooltip={errorText ?? helperText}
      tooltipLink={onNoSsnPress && templateTs1('onboardingNoSsnLink')}
      tooltipLinkColor={getProductColor({ product, variant: 'Primary' }).themeColorKey}
      onTooltipLinkPress={onNoSsnPress}
      onClearPress={() => field.onChange('')}
      product={product}
      onEnterKeyPress={onEnterKeyPress}
      testID={testID}
    />
  );
}
