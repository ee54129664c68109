import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import type { VerificationFormProps } from '@/components/codeEntry/OTPVerificationForm';

interface SSNLastFourVerificationFormProps extends VerificationFormProps<{ ssnLastFour: string }> {
  inputPlaceholderText: string;
}

/** Asks for the end of the customer's tax id. */
export function SSNLastFourVerificationForm(props: SSNLastFourVerificationFormProps) {
  const { onSubmit, testID = 'ssn-last-four-verification-form', ...form } = props;
  return (
    <GenericLastFourVerificationForm
      {...form}
      onSubmit={({ lastFour }) => onSubmit({ ssnLastFour: lastFour })}
      product="Cash"
      testID={testID}
      buttonTestID={`${testID}-submit-button`}
    />
  );
}
