import { templateTs1 } from '@/core/strings/templateTs1';
import type { StepupFormProps } from './StepupPage';
import { TaxIdStepup } from './TaxIdStepup';

/** Asks for the tax id once more. */
export const TinStepupForm = ({
  event = 'TinStepupSubmitButton',
  ...props
}: StepupFormProps<{ ssnOrItin: string }>) => (
  <TaxIdStepup
    {...props}
    title={templateTs1('onboardingTinStepupTitle')}
    subtitle={templateTs1('onboardingStepupReason')}
    label={templateTs1('onboardingTinStepupLabel')}
    helperText={templateTs1('onboardingTinStepupHelperText')}
    buttonAnalytics={[event]}
  />
);

interface FullSsnStepupFormProps extends StepupFormProps<{ ssnOrItin: string }> {
  headerText: string;
  subheaderText?: string;
  /** Of the field. */
  ssnOrItinPlaceholderText: string;
  ssnOrItinHelperText?: string;
}

/** Asks for the whole tax id where only its last digits were known. */
export function FullSsnStepupForm(props: FullSsnStepupFormProps) {
  const { headerText, subheaderText, ssnOrItinPlaceholderText, ssnOrItinHelperText, ...form } =
    props;
  return (
    <TaxIdStepup
      {...form}
      title={headerText}
      subtitle={subheaderText}
      label={ssnOrItinPlaceholderText}
      helperText={ssnOrItinHelperText}
      buttonAnalytics={['FullSsnStepUpSubmitButton']}
    />
  );
}
