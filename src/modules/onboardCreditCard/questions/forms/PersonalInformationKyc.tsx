/*
 * Asks for income and email, starting from what the profile holds. useKycForm combines the email
 * rule, which depends on the domain names, with the income rule. Submitting runs through
 * useSubmitWithIncome, so answers reach onContinue only after validation and, for an income of
 * zero, after the applicant has confirmed it in the dialog rendered at the end of the page. The
 * contact terms appear only where a phone number is on file, since they are given that number.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { incomeSchema } from '@/core/forms/schemas/personSchemas';
import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CreditCardOnboardingContactTermsText } from '../../terms/applicationTerms';
import { CardFormPage } from '../CardFormPage';
import { IncomeControllerTextInput } from '../income/IncomeField';
import { useSubmitWithIncome } from '../income/useSubmitWithIncome';

type User = Partial<Pick<ProfileUser, 'annual_income_dollars' | 'email' | 'phone_number'>>;
type Answers = { income: number; email: string };
/**
 * Income may still be missing here, as in a field nobody has filled in. Answers is the shape after
 * validation, where it is a number.
 */
type Form = { income?: number; email: string };

interface Props {
  user: User;
  onContinue: (answers: Answers) => Promise<unknown>;
  testID: string;
}

/**
 * Makes setValue validate the field and update its dirty state, which it doesn't do by default, so
 * a cleared email is checked at once.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Of somebody whose identity is on file: what may have changed. */
export function CreditCardOnboardingPersonalInformationKycTemplate(props: Props) {
  const { user, onContinue, testID } = props;
  const { control, formState, handleSubmit, setFocus, setValue } = useKycForm(user);
  const { errors, isSubmitting } = formState;
  const { submit, speedBump } = useSubmitWithIncome({
    handleSubmit,
    onContinue,
    focusIncome: () => setFocus('income'),
    testID,
  });
  return (
    <CardFormPage
      title={templateTs1('creditCardOnboardingPersonalInfoKycTitle')}
      subtitle={templateTs1('creditCardOnboardingPersonalInfoKycSubtitle')}
      isReady={formState.isValid}
      isBusy={isSubmitting}
      onSubmit={submit}
      analytics="CreditCardPersonalInformationKycButton"
      testID={`${testID}-personal-information`}
    >
      <Box gap="s">
        <IncomeControllerTextInput
          control={control}
          name="income"
          editable={!isSubmitting}
          autoFocusWithDelay={user.annual_income_dollars === undefined}
          onEnterKeyPress={() => setFocus('email')}
          testID={testID}
        />
        <EmailControllerTextInput
          control={control}
          name="email"
          label={templateTs1('emailPlaceholder')}
          loggerNamespace="CreditCardOnboarding"
          editable={!isSubmitting}
          isError={errors.email !== undefined}
          tooltip={errors.email?.message}
          onClearPress={() => setValue('email', '', TOUCHED)}
          onEnterKeyPress={submit}
          product="CreditCard"
          testID={`${testID}-email`}
        />
        {user.phone_number ? (
          <CreditCardOnboardingContactTermsText phoneNumber={user.phone_number} testID={testID} />
        ) : null}
      </Box>
      {speedBump}
    </CardFormPage>
  );
}

/**
 * An email missing from the profile becomes an empty text, whereas a missing income stays
 * undefined, so that it can't pass for an entered 0.
 */
function useKycForm({ annual_income_dollars, email = '' }: User) {
  const domainNames = useEmailDomainNames();
  // Keeps one resolver until the domain names change, so the schema isn't rebuilt on every render.
  // The form takes up a new resolver on a later render, unlike new default values, so the names
  // may arrive after the page has opened.
  const resolver = useMemo(() => {
    // Takes out topLevelDomains because emailSchema expects it as allowedTLDs. The rest is passed
    // on under its own names.
    const { topLevelDomains, ...domains } = domainNames;
    const schema = v.object({
      ...emailSchema({ allowedTLDs: topLevelDomains, ...domains }).entries,
      ...incomeSchema.entries,
    });
    return valibotResolver(schema) as unknown as Resolver<Form, unknown, Answers>;
  }, [domainNames]);
  return useForm<Form, unknown, Answers>({
    mode: 'onTouched',
    resolver,
    defaultValues: { income: annual_income_dollars, email },
  });
}
