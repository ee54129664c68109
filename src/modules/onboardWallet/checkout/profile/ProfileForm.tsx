/*
 * Collects an email and a home address, and the names where asked, and hands them to its owner.
 * useProfileForm sets up the values and the checks, ProfileForm binds the inputs to them, and
 * submit passes the profile to onSubmit. Whatever onSubmit answers as not saved comes back as
 * server errors on the matching inputs, and isOnlyUnsaved keeps the button open for another try.
 * When the form unmounts, onLeave gets the values as they stand.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useMemo } from 'react';
import { type FieldErrors, type Resolver, useForm, useWatch } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { FormPage } from '@/components/onboarding/FormPage';
import { NameFields } from '@/components/onboarding/NameFields';
import { addressSchema } from '@/core/forms/address/addressSchema';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { useWalletOnboardingHomeAddressValidation } from '@/domain/wallet/walletAddressValidation';
import '../strings';

export type Profile = {
  firstName: string;
  lastName: string;
  email: string;
  homeAddress: FormAddress;
};

interface Props {
  title: string;
  subtitle?: string;
  /** What is on file, or was given before. It may come later, but doesn't replace what was typed. */
  known: Partial<Profile>;
  /** False where the names were asked for on a page of their own. */
  showsNames?: boolean;
  /**
   * False locks the inputs and also drops the schema checks, so values that can't be corrected
   * here don't keep the button shut.
   */
  isEditable?: boolean;
  /** Gets what was typed by then, also by whoever goes back. */
  onLeave?: (typed: Partial<Profile>) => void;
  /** Answers what wasn't saved. */
  onSubmit: (profile: Profile) => Promise<NotSavedError['fields'] | undefined>;
  testID: string;
}

/**
 * Leads from a group that is saved as one to the inputs that show its error: firstLastName marks
 * both firstName and lastName. A group without an entry marks nothing, since submit falls back to
 * an empty list.
 */
const FIELDS_OF: Partial<Record<NotSavedError['fields'][number], (keyof Profile)[]>> = {
  email: ['email'],
  firstLastName: ['firstName', 'lastName'],
  homeAddress: ['homeAddress'],
};

/**
 * For values set by code instead of by typing. Being dirty protects them from a later change of
 * known, and validating refreshes isValid, on which the button depends.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Who joins the wallet, and how they are reached. */
export function ProfileForm(props: Props) {
  const { title, subtitle, known, showsNames = false, isEditable = true, testID } = props;
  const form = useProfileForm(known, { showsNames, isEditable });
  const { control, formState, setValue } = form;
  const { email: emailError, homeAddress: addressError } = formState.errors;
  const { isSubmitting } = formState;
  // The address cell isn't bound through control as the email is, so its value is watched here and
  // written back with setValue.
  const homeAddress = useWatch({ control, name: 'homeAddress' });
  const { validateHomeAddress } = useWalletOnboardingHomeAddressValidation();
  const runAlone = useOneAtATime();
  // The ref is read only at unmount, so the cleanup below calls the onLeave of the latest render.
  // A plain closure there would keep the one from the first render.
  const leave = useLatestRef(() => props.onLeave?.(form.getValues()));
  useEffect(() => () => leave.current(), [leave]);
  // Both the button and the Enter key end here. handleSubmit runs the resolver first, and
  // isSubmitting stays true until onSubmit has settled, which locks the inputs meanwhile.
  const submit = () =>
    runAlone(
      form.handleSubmit(async (profile) => {
        const notSaved = await props.onSubmit(profile);
        const message = templateTs1('confirmProfileUserFormError');
        // An undefined answer gives an empty list, so a full success marks nothing. The answer
        // ['firstLastName', 'email'] marks three inputs: firstName, lastName and email.
        for (const name of notSaved?.flatMap((field) => FIELDS_OF[field] ?? []) ?? []) {
          // The type must stay the same string that isOnlyUnsaved and the address tooltip compare
          // with, as it sets these errors apart from those of the schema.
          form.setError(name, { type: 'root.serverError', message });
        }
      }),
    );
  return (
    <FormPage
      title={title}
      subtitle={subtitle}
      buttonText={templateTs1('continue')}
      buttonAnalytics={['WalletEcomProfileButton']}
      buttonTestID={`${testID}-button`}
      isReady={formState.isValid || isOnlyUnsaved(formState.errors)}
      isLoading={isSubmitting}
      onSubmit={submit}
      product="Wallet"
      backgroundColor="backgroundSecondary"
      testID={`${testID}-screen`}
    >
      <Box gap="s">
        {showsNames ? (
          <NameFields
            form={form as never}
            editable={isEditable && !isSubmitting}
            autoFocusWithDelay={false}
            product="Wallet"
            onSubmit={submit}
            testID={testID}
          />
        ) : null}
        <EmailControllerTextInput
          control={control}
          name="email"
          label={templateTs1('emailPlaceholder')}
          loggerNamespace="WalletOnboarding"
          editable={isEditable && !isSubmitting}
          autoFocusWithDelay={!showsNames}
          isError={emailError !== undefined}
          tooltip={emailError?.message}
          onClearPress={isEditable ? () => setValue('email', '', TOUCHED) : undefined}
          onEnterKeyPress={submit}
          product="Wallet"
          testID={`${testID}-email`}
        />
        <AddressCollectionCell
          label={templateTs1('checkoutHomeAddress')}
          initialAddressValue={homeAddress}
          validation={validateHomeAddress}
          allowPOBoxes
          allowOriginalAddress
          onConfirm={(address) => setValue('homeAddress', address, TOUCHED)}
          disabled={!isEditable || isSubmitting}
          product="Wallet"
          testID={`${testID}-address`}
        />
        {addressError?.type === 'root.serverError' ? (
          <TextInputTooltip
            isError
            tooltip={addressError.message}
            testID={`${testID}-address-error`}
          />
        ) : null}
      </Box>
    </FormPage>
  );
}

/** What the back end didn't save may be sent again as it is. */
function isOnlyUnsaved(errors: FieldErrors<Form>): boolean {
  const found = Object.values(errors);
  // every is true for an empty list, so the length is checked too; without it, a form that is
  // invalid but shows no errors yet would open the button. A server error on the email next to a
  // schema error on the address gives false.
  return found.length > 0 && found.every((error) => error?.type === 'root.serverError');
}

/**
 * Any field may be missing while the form is being filled in; onSubmit is typed to get a full
 * Profile.
 */
type Form = Partial<Profile>;

type Fields = { showsNames: boolean; isEditable: boolean };

/** Only what can be corrected here is checked: the button would stay shut without a word. */
function useProfileForm(known: Partial<Profile>, { showsNames, isEditable }: Fields) {
  const domainNames = useEmailDomainNames();
  // Memoised, so a new resolver is built only when the domain lists or one of the two flags
  // change, not on each keystroke.
  const resolver = useMemo(() => {
    const { topLevelDomains, ...domains } = domainNames;
    const email = emailSchema({ allowedTLDs: topLevelDomains, ...domains });
    const address = v.object({ homeAddress: addressSchema(true) });
    // With the names hidden, the intersection holds just the email and address schemas. An empty
    // firstName then raises no error that the shopper couldn't see.
    const names = showsNames ? [nameSchema] : [];
    if (!isEditable) return undefined;
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(v.intersect([email, address, ...names])) as Resolver<
      Form,
      unknown,
      Profile
    >;
  }, [domainNames, showsNames, isEditable]);
  // A later change of values updates the form, but keepDirtyValues spares what was edited. If
  // known brings an email and a first name after the shopper has typed another email, the typed
  // email stays and the first name is filled in. The empty strings come before known, so they only
  // stand in for keys that it lacks. In the mode onTouched, an input is first checked when it
  // loses focus, and after that on each change.
  return useForm<Form, unknown, Profile>({
    mode: 'onTouched',
    resolver,
    defaultValues: { firstName: '', lastName: '', email: '' },
    values: { firstName: '', lastName: '', email: '', ...known },
    resetOptions: { keepDirtyValues: true },
  });
}
