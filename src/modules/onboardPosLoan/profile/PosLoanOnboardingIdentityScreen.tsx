/*
 * Holds two questions about identity: one for the date of birth together with the tax id, and one
 * for the tax id alone. Both validate with valibot schemas through react-hook-form, convert the
 * displayed text to the form that the application takes, and give it to useQuestion's function,
 * which saves it and opens what comes next. The first starts from the review data in the state,
 * the second from an empty field.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { FormProvider, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { FormPage } from '@/components/onboarding/FormPage';
import { IdentityFields } from '@/components/onboarding/IdentityFields';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import {
  formatDisplaySsnOrItinForApplication,
  SsnOrItinControllerTextInput,
} from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePosLoanOnboardingApplicationReviewFormData } from '@/domain/posLoan/posLoanReviewForm';
import { useQuestion } from './useQuestion';
import './strings';

/**
 * Merges the fields of both schemas into one object. Only the entries come along, so a check
 * attached to either schema as a whole wouldn't apply here.
 */
const identitySchema = v.object({ ...ssnSchema.entries, ...defaultDobSchema.entries });

/** Asks for the date of birth and the tax id. One that is on file shows its last digits, and isn't sent again. */
export function PosLoanOnboardingIdentityScreen() {
  const answer = useQuestion('PosLoanOnboardingIdentityScreen');
  // The tax id from here fills the field and is also what the typed value is compared with on
  // submit, so both uses must stay on the same value.
  const { dateOfBirth, ssnOrItin } = usePosLoanOnboardingApplicationReviewFormData().state;
  // The values object is new on each render, but react-hook-form compares its content and resets
  // only when that differs. Fields the shopper has changed survive such a reset because of
  // keepDirtyValues.
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(identitySchema),
    defaultValues: { dateOfBirth: '', ssnOrItin: '' },
    values: { dateOfBirth, ssnOrItin },
    resetOptions: { keepDirtyValues: true },
  });
  const { isValid } = form.formState;
  const { run, isBusy } = useUninterrupted();
  // An untouched tax id equals the one from the state and becomes undefined, so useSaveAnswers
  // sends no command for it and the logs speak of dob instead of identity. Sending it would pass
  // off the displayed value as a full number. The date of birth is sent in either case.
  const submit = () =>
    run(
      form.handleSubmit((typed) =>
        answer({
          dob: formatDisplayDateForApplication(typed.dateOfBirth),
          ssn:
            typed.ssnOrItin === ssnOrItin
              ? undefined
              : formatDisplaySsnOrItinForApplication(typed.ssnOrItin),
        }),
      ),
    );
  return (
    <FormPage
      title={templateTs1('onboardingIdentityTitle')}
      subtitle={templateTs1('onboardingIdentitySubtitle')}
      buttonText={templateTs1('next')}
      buttonAnalytics={['PosLoanOnboardingIdentitySubmitButton']}
      buttonTestID="pos-loan-onboarding-identity-submit-button"
      isReady={isValid}
      isBusy={isBusy}
      onSubmit={submit}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID="pos-loan-onboarding-identity-screen"
    >
      <FormProvider {...form}>
        <IdentityFields
          helperText={templateTs1('posLoanTaxIdHelperText')}
          autoFocusWithDelay
          onSubmit={submit}
          product="Loans"
          testID="pos-loan-onboarding-identity"
        />
      </FormProvider>
    </FormPage>
  );
}

/** For whoever has given their date of birth before, but no tax id. */
export function PosLoanOnboardingSsnScreen() {
  const answer = useQuestion('PosLoanOnboardingSsnScreen');
  // There is no value from the state here, so whatever is submitted was typed on this page and
  // needs no comparison before it is sent.
  const { control, formState, handleSubmit, setValue } = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(ssnSchema),
    defaultValues: { ssnOrItin: '' },
  });
  const { isValid, errors } = formState;
  const { run, isBusy } = useUninterrupted();
  // Serves both the button and the enter key. handleSubmit validates first, so an incomplete
  // number shows its error text in place of the helper text and nothing is saved.
  const submit = () =>
    run(
      handleSubmit(({ ssnOrItin }) =>
        answer({ ssn: formatDisplaySsnOrItinForApplication(ssnOrItin) }),
      ),
    );
  return (
    <FormPage
      title={templateTs1('posLoanOnboardingSSNTitle')}
      subtitle={templateTs1('posLoanOnboardingSSNSubtitle')}
      buttonText={templateTs1('next')}
      buttonAnalytics={['PosLoanOnboardingSsnSubmitButton']}
      buttonTestID="pos-loan-onboarding-ssn-submit-button"
      isReady={isValid}
      isBusy={isBusy}
      onSubmit={submit}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID="pos-loan-onboarding-ssn-screen"
    >
      <SsnOrItinControllerTextInput
        control={control}
        name="ssnOrItin"
        label={templateTs1('posLoanOnboardingSSNPlaceholderText')}
        editable={!isBusy}
        autoFocusWithDelay
        isError={errors.ssnOrItin !== undefined}
        tooltip={templateTs1(
          errors.ssnOrItin ? 'posLoanOnboardingIdentitySSNErrorText' : 'posLoanTaxIdHelperText',
        )}
        onClearPress={() => setValue('ssnOrItin', '', { shouldDirty: true, shouldValidate: true })}
        onEnterKeyPress={submit}
        product="Loans"
        testID="pos-loan-onboarding-ssn"
      />
    </FormPage>
  );
}
