import { valibotResolver } from '@hookform/resolvers/valibot';
import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { IdentityInfo } from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import { IdentityFields } from '../IdentityFields';
import { sendWithTaxId } from '../refusedTaxId';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

interface Props extends BankingStepProps {
  title?: string;
  buttonText?: string;
  /** What is on file already, in the form's own writing. */
  knownIdentity?: Partial<IdentityInfo>;
  /** What the application lets be changed. */
  isEditable?: Record<'ssn' | 'dob', boolean>;
  /** Nothing can be submitted yet. */
  isWaiting?: boolean;
  onSubmit: (identity: IdentityInfo) => unknown;
  /** The terms, where the application is submitted from here. */
  children?: ReactNode;
}

const UNKNOWN: IdentityInfo = { ssnOrItin: '', dateOfBirth: '' };

const schema = v.object({ ...ssnSchema.entries, ...defaultDobSchema.entries });

/** Asks who the applicant is: their tax id and date of birth. */
export function BankingIdentityStep(props: Props) {
  const { title, buttonText, knownIdentity, isEditable, isWaiting, onSubmit, children, ...step } =
    props;
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(schema),
    defaultValues: UNKNOWN,
    // Once it is saved, the tax id shows its last digits only.
    values: { ...UNKNOWN, ...knownIdentity },
    resetOptions: { keepDirtyValues: true },
  });
  const { isValid } = form.formState;
  const { run, isBusy } = useUninterrupted();
  const submit = () => {
    if (!isWaiting) run(form.handleSubmit(sendWithTaxId(onSubmit, form.setError)));
  };
  return (
    <BankingStep
      {...step}
      title={title ?? templateTs1('onboardingIdentityTitle')}
      subtitle={templateTs1('onboardingIdentitySubtitle')}
      buttonText={buttonText}
      isReady={isValid}
      isWaiting={isWaiting}
      isBusy={isBusy}
      onSubmit={submit}
    >
      <Box gap="s">
        <FormProvider {...form}>
          <IdentityFields
            isEditable={isEditable}
            autoFocusWithDelay
            onSubmit={submit}
            testID={step.testID}
          />
        </FormProvider>
        {children}
      </Box>
    </BankingStep>
  );
}
