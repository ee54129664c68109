import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { DateOfBirthControllerTextInput } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import { TaxIdField } from '../TaxIdField';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

interface Props extends BankingStepProps {
  title?: string;
  buttonText?: string;
  /** What is on file already, in the form's own writing. */
  knownIdentity?: Partial<IdentityInfo>;
  /** What the application lets be changed. */
  isEditable?: Record<'ssn' | 'dob', boolean>;
  /** Something else that the page needs isn't there yet, such as the terms. */
  isWaiting?: boolean;
  onSubmit: (identity: IdentityInfo) => unknown;
  /** The terms, where the application is submitted from here. */
  children?: ReactNode;
}

const ALL = { ssn: true, dob: true };
const schema = v.object({ ...ssnSchema.entries, ...defaultDobSchema.entries });

/** Asks who the applicant is: their tax id and date of birth. */
export function BankingIdentityStep(props: Props) {
  const { title, buttonText, knownIdentity, isEditable = ALL, isWaiting, ...rest } = props;
  const { onSubmit, children, ...step } = rest;
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: { ssnOrItin: '', dateOfBirth: '', ...knownIdentity },
  });
  const { isSubmitting } = formState;
  return (
    <BankingStep
      {...step}
      title={title ?? templateTs1('onboardBankingIdentityTitle')}
      subtitle={templateTs1('onboardBankingIdentitySubtitle')}
      buttonText={buttonText}
      isReady={formState.isValid && !isWaiting}
      isBusy={isSubmitting}
      onSubmit={() => void handleSubmit((identity) => onSubmit(identity))()}
    >
      <Box gap="s">
        <TaxIdField
          control={control}
          editable={isEditable.ssn && !isSubmitting}
          autoFocusWithDelay
          product="Cash"
          testID={`${step.testID}-ssn-or-itin-input`}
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
          product="Cash"
          testID={`${step.testID}-date-of-birth-input`}
        />
        {children}
      </Box>
    </BankingStep>
  );
}
