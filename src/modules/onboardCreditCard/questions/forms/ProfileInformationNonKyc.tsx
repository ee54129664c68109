/*
 * Collects the name, email and addresses of an applicant and sends them as one set of answers.
 * useProfileForm builds the form from the rules that fit showName and fills it with what the
 * profile holds. The address fields reach that form through FormProvider, while the email input
 * gets its control directly. On submit the validated values pass through toProfileAnswers, which
 * settles the mailing address, and then go to onContinue.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { FormProvider, type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import {
  AddressCollectionFields,
  type AddressesForm,
} from '@/components/onboarding/banking/AddressCollectionFields';
import { knownContactInfoOf } from '@/components/onboarding/banking/knownContactInfo';
import { NameFields, type Names } from '@/components/onboarding/NameFields';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { ProfileUser } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ProfileAnswers } from '@/domain/creditCard/application/useSaveAnswers';
import { useOrTell } from '../../stack/useTellFailure';
import { CreditCardOnboardingContactTermsText } from '../../terms/applicationTerms';
import { CardFormPage } from '../CardFormPage';
import {
  useCreditCardHomeAddressValidation,
  useCreditCardMailingAddressValidation,
} from '../cardAddressValidation';

/**
 * What may be known beforehand, all of it optional. Without a phone number the contact terms are
 * left out.
 */
export type KnownProfile = Partial<
  Pick<
    ProfileUser,
    'first_name' | 'last_name' | 'email' | 'home_address' | 'mailing_address' | 'phone_number'
  >
>;

interface Props {
  user: KnownProfile;
  /** False where the names were asked for on a page of their own. */
  showName: boolean;
  onContinue: (answers: ProfileAnswers) => Promise<unknown>;
  testID: string;
}

/**
 * Has setValue validate the field and update its dirty state, so that clearing the email shows its
 * error without waiting for a blur.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Who applies, and where their card is to go. */
export function CreditCardOnboardingProfileInformationNonKycTemplate(props: Props) {
  const { user, showName, onContinue, testID } = props;
  const form = useProfileForm(user, showName);
  const { control, formState, setValue } = form;
  const { email: emailError } = formState.errors;
  const send = useOrTell(onContinue);
  const runOneAtATime = useOneAtATime();
  // Validation and sending form one guarded run. The button, the name fields and the Enter key in
  // the email field share this submit, so they all go through the same guard. handleSubmit calls
  // back only with values that passed the rules.
  const submit = () =>
    runOneAtATime(form.handleSubmit((answers) => send(toProfileAnswers(answers, user))));
  return (
    <CardFormPage
      title={templateTs1('creditCardOnboardingProfileInfoTitle')}
      subtitle={templateTs1('creditCardOnboardingProfileInfoSubtitle')}
      isReady={formState.isValid}
      isBusy={formState.isSubmitting}
      onSubmit={submit}
      analytics="CreditCardProfileInformationButton"
      testID={`${testID}-profile-information`}
    >
      <Box gap="s">
        {showName ? (
          <NameFields
            form={form as never}
            editable={!formState.isSubmitting}
            autoFocusWithDelay={!user.first_name}
            product="CreditCard"
            onSubmit={submit}
            testID={testID}
          />
        ) : null}
        <EmailControllerTextInput
          control={control}
          name="email"
          label={templateTs1('emailPlaceholder')}
          loggerNamespace="CreditCardOnboarding"
          editable={!formState.isSubmitting}
          autoFocusWithDelay={!showName && !user.email}
          isError={emailError !== undefined}
          tooltip={emailError?.message}
          onClearPress={() => setValue('email', '', TOUCHED)}
          onEnterKeyPress={submit}
          product="CreditCard"
          testID={`${testID}-email`}
        />
        <FormProvider {...form}>
          <AddressCollectionFields
            homeAddressValidation={useCreditCardHomeAddressValidation()}
            mailingAddressValidation={useCreditCardMailingAddressValidation()}
            product="CreditCard"
            testID={testID}
          />
        </FormProvider>
        {user.phone_number ? (
          <CreditCardOnboardingContactTermsText phoneNumber={user.phone_number} testID={testID} />
        ) : null}
      </Box>
    </CardFormPage>
  );
}

/**
 * The values while they are edited. The names are optional because the form has no such keys where
 * showName is false.
 */
type Form = AddressesForm & Partial<Names> & { email: string };
/**
 * Adds the homeAddress type of ProfileAnswers, which toProfileAnswers needs to build its result.
 */
type Answers = Form & Pick<ProfileAnswers, 'homeAddress'>;

function useProfileForm(user: KnownProfile, showName: boolean) {
  const domainNames = useEmailDomainNames();
  // Both dependencies count: the email rule follows the domain names, and the name rule follows
  // showName. Leaving out showName could keep demanding names on a page that has no fields for
  // them.
  const resolver = useMemo(() => {
    const { topLevelDomains, ...domains } = domainNames;
    // The intersection lets a form pass only if it meets every rule in this list. The name rule
    // joins just where the names can be entered, since a missing name would otherwise block the
    // page with no field to mend it in.
    const rules = [
      emailSchema({ allowedTLDs: topLevelDomains, ...domains }),
      homeAndMailingAddressSchema(),
      ...(showName ? [nameSchema] : []),
    ];
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(v.intersect(rules)) as Resolver<Form, unknown, Answers>;
  }, [domainNames, showName]);
  // The home address is renamed because knownContactInfoOf is given it as address. The names are
  // taken out so that they enter the defaults only through the showName branch below.
  const { first_name = '', last_name = '', home_address: address, ...contact } = user;
  // The order of the defaults matters: the blank email comes first, so that one from
  // knownContactInfoOf replaces it. Spreading false adds nothing, which leaves the name keys out
  // where showName is false.
  return useForm<Form, unknown, Answers>({
    mode: 'onTouched',
    resolver,
    defaultValues: {
      ...(showName && { firstName: first_name, lastName: last_name }),
      email: '',
      ...knownContactInfoOf({ ...contact, address }),
    },
  });
}

/** Without an address of its own the card goes home, also where another one was on file. */
function toProfileAnswers(
  { sendCardToDifferentAddress, mailingAddress, ...answers }: Answers,
  { mailing_address }: KnownProfile,
): ProfileAnswers {
  // With a mailing address on file, the entered home address has to be sent in its place, or
  // nothing would tell that the card now goes home. With A on file and B entered as home,
  // mailingAddress becomes B. With none on file it stays empty.
  const fallback = mailing_address && answers.homeAddress;
  // The switch wins over the fallback: if it is on and C was entered, C is sent whatever was on
  // file. The switch itself is taken out of the answers above, as it only serves the form.
  return { ...answers, mailingAddress: sendCardToDifferentAddress ? mailingAddress : fallback };
}
