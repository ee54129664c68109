/*
 * Collects date of birth, tax id and income on one page and hands them over as validated answers.
 * showLast4 chooses between the last four digits and a whole tax id, and it has to steer the
 * schema, the default values, the rendered field and the focus order alike. Submitting goes
 * through useSubmitWithIncome, which has the form validated, may ask about an income of zero, and
 * then calls onContinue. The pre-qualification flow differs in its button text, its tax id helper
 * and an added terms text.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import {
  DateOfBirthControllerTextInput,
  formatApplicationDateForDisplay,
} from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { SsnOrItinControllerTextInput } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { ssnLastFourSchema } from '@/core/forms/schemas/codeSchemas';
import { defaultDobSchema } from '@/core/forms/schemas/dobSchemas';
import { incomeSchema } from '@/core/forms/schemas/personSchemas';
import { ssnSchema } from '@/core/forms/schemas/ssnSchemas';
import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';
import type { PersonalAnswers } from '@/domain/creditCard/application/useSaveAnswers';
import { CreditCardOnboardingPreQualTermsText } from '../../terms/applicationTerms';
import { CardFormPage } from '../CardFormPage';
import { IncomeControllerTextInput } from '../income/IncomeField';
import { useSubmitWithIncome } from '../income/useSubmitWithIncome';
import { LastFourField } from '../LastFourField';
import '@/components/onboarding/strings';

interface Props {
  /**
   * May be absent or partial. It only prefills the form and decides where the first focus goes.
   */
  user?: Partial<Pick<ProfileUser, 'dob' | 'annual_income_dollars'>>;
  flow: CreditCardApplicationFlow;
  /** The rest of the tax id is known. */
  showLast4: boolean;
  onContinue: (answers: PersonalAnswers) => Promise<unknown>;
  testID: string;
}

/**
 * By default setValue neither validates a field nor marks it as dirty. With these options a field
 * emptied by its clear button is checked at once, though the form otherwise waits for the first
 * blur.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Asks what the card's bank judges by. */
export function CreditCardOnboardingPersonalInformationTemplate(props: Props) {
  const { user, flow, showLast4, onContinue, testID } = props;
  const isPreQual = flow === 'PRE_QUALIFICATION';
  // Picks the field that gets the first focus: the tax id when a birth date is on file, the birth
  // date otherwise.
  const isBirthDateKnown = Boolean(user?.dob);
  const { control, formState, handleSubmit, setFocus, setValue } = usePersonalForm(user, showLast4);
  const { errors, isSubmitting } = formState;
  // speedBump must be rendered in the page below, because submitting an income of zero waits for
  // the answer given in that dialog.
  const { submit, speedBump } = useSubmitWithIncome({
    handleSubmit,
    onContinue,
    focusIncome: () => setFocus('income'),
    testID,
  });
  return (
    <CardFormPage
      title={templateTs1('creditCardOnboardingPersonalInfoTitle')}
      subtitle={templateTs1('creditCardOnboardingPersonalInfoSubtitle')}
      buttonText={
        isPreQual ? templateTs1('creditCardOnboardingPersonalInfoButtonPreQual') : undefined
      }
      isReady={formState.isValid}
      isBusy={isSubmitting}
      onSubmit={submit}
      analytics="CreditCardPersonalInformationButton"
      testID={`${testID}-personal-information`}
    >
      <Box gap="s">
        <DateOfBirthControllerTextInput
          control={control}
          name="dateOfBirth"
          label={templateTs1('dateOfBirthPlaceholderText')}
          editable={!isSubmitting}
          autoFocusWithDelay={!isBirthDateKnown}
          onClearPress={() => setValue('dateOfBirth', '', TOUCHED)}
          onEnterKeyPress={() => setFocus(showLast4 ? 'ssnLastFour' : 'ssnOrItin')}
          product="CreditCard"
          testID={`${testID}-date-of-birth`}
        />
        {showLast4 ? (
          <LastFourField
            control={control}
            name="ssnLastFour"
            editable={!isSubmitting}
            autoFocusWithDelay={isBirthDateKnown}
            onClearPress={() => setValue('ssnLastFour', '', TOUCHED)}
            onEnterKeyPress={() => setFocus('income')}
            testID={testID}
          />
        ) : (
          <SsnOrItinControllerTextInput
            control={control}
            name="ssnOrItin"
            label={templateTs1('ssnOrItinPlaceholderText')}
            editable={!isSubmitting}
            autoFocusWithDelay={isBirthDateKnown}
            isError={errors.ssnOrItin !== undefined}
            tooltip={
              errors.ssnOrItin?.message ??
              templateTs1(
                isPreQual
                  ? 'creditCardOnboardingPreQualTaxIdHelper'
                  : 'creditCardOnboardingApplyTaxIdHelper',
              )
            }
            onClearPress={() => setValue('ssnOrItin', '', TOUCHED)}
            onEnterKeyPress={() => setFocus('income')}
            product="CreditCard"
            testID={`${testID}-ssn-or-itin`}
          />
        )}
        <IncomeControllerTextInput
          control={control}
          name="income"
          editable={!isSubmitting}
          onEnterKeyPress={submit}
          testID={testID}
        />
        {isPreQual ? <CreditCardOnboardingPreQualTermsText testID={testID} /> : null}
      </Box>
      {speedBump}
    </CardFormPage>
  );
}

/**
 * The values while the form is being filled in. Income is optional here because an empty field
 * holds undefined, which has to stay different from an entered 0. After validation it is a number,
 * as PersonalAnswers demands.
 */
type Form = Omit<PersonalAnswers, 'income'> & { income?: number };

/**
 * Takes just the tax id rule that belongs to the rendered field, so that no rule speaks of a field
 * the page doesn't show. A change to one side of the showLast4 choice has to be made on the other
 * side too.
 */
function usePersonalForm(user: Props['user'], showLast4: boolean) {
  const taxId = showLast4 ? ssnLastFourSchema : ssnSchema;
  // Spreading the entries joins three object schemas into one flat object, so their keys must
  // match the names the inputs are registered under.
  const schema = v.object({
    ...taxId.entries,
    ...defaultDobSchema.entries,
    ...incomeSchema.entries,
  });
  // The defaults count at the first mount only, so a user who arrives later wouldn't fill the
  // fields. An income of 50000 on file appears in its field, but the tax id starts empty in both
  // variants, even where the rest of it is known.
  return useForm<Form, unknown, PersonalAnswers>({
    mode: 'onTouched',
    // The schema's type knows no form that is still to be filled in.
    resolver: valibotResolver(schema) as unknown as Resolver<Form, unknown, PersonalAnswers>,
    defaultValues: {
      dateOfBirth: formatApplicationDateForDisplay(user?.dob ?? ''),
      ...(showLast4 ? { ssnLastFour: '' } : { ssnOrItin: '' }),
      income: user?.annual_income_dollars,
    },
  });
}
