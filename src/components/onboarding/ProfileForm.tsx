/*
 * Draws one form page whose parts (names, contact, identity) are switched on by props, and checks
 * only the parts that are on. The props choose the schemas in useProfileForm, which feeds known
 * values into the form as they arrive without overwriting typed ones. On submit the checked values
 * go to onSubmit, and whatever it reports as unsaved comes back as errors on the fields. Those
 * errors carry a type of their own, so that the button can stay open for another try with the same
 * values.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { type ComponentProps, type ReactNode, useEffect, useMemo } from 'react';
import {
  Controller,
  type FieldErrors,
  type FieldValues,
  FormProvider,
  type Resolver,
  useForm,
} from 'react-hook-form';
import * as v from 'valibot';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { TextInputTooltip } from 'vantu-ui/molecules/textInput/TextInputTooltip';
import { addressSchema } from '@/core/forms/address/addressSchema';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { AddressCollectionCell } from '@/core/forms/addressEntry/AddressCollectionCell';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { FormPage, type FormPageOptions } from './FormPage';
import { IdentityFields } from './IdentityFields';
import { NameFields, type Names } from './NameFields';
import type { TaxIdHelp } from './TaxIdField';
import './strings';

/**
 * The tax id and the date of birth are optional because they are asked for only where the identity
 * prop is given.
 */
export type Profile = Names & {
  email: string;
  homeAddress: FormAddress;
  ssnOrItin?: string;
  dateOfBirth?: string;
};

export interface ProfileFormProps extends Pick<FormPageOptions, 'product'> {
  title: string;
  subtitle?: string;
  buttonText?: string;
  buttonAnalytics: AnalyticsPair;
  loggerNamespace: string;
  /** What is on file, or was given before. It may come later, but doesn't replace what was typed. */
  known: Partial<Profile>;
  /** False where the names were asked for on a page of their own. */
  showsNames?: boolean;
  /** Which addresses are taken; none where the customer isn't asked how they are reached. */
  addressRules?: AddressRules;
  /** Asks for the tax id and the date of birth, too. */
  identity?: { schema: v.GenericSchema<FieldValues> } & TaxIdHelp;
  /**
   * False disables the names, email and address inputs and also drops the schemas, so that a value
   * on file that can't be corrected here doesn't hold up the button.
   */
  isEditable?: boolean;
  /** Gets what was typed by then, also by whoever goes back. */
  onLeave?: (typed: Partial<Profile>) => void;
  /** Gets what isn't asked here as it was known, and answers what wasn't saved. */
  onSubmit: (profile: Profile) => Promise<NotSavedError['fields'] | undefined>;
  /** Something that the page needs isn't there yet, such as the terms. */
  isWaiting?: boolean;
  /** Under the fields. */
  children?: ReactNode;
  /**
   * A prefix for the parts of the page: "profile" gives "profile-screen", "profile-button",
   * "profile-email" and "profile-address".
   */
  testID: string;
}

/**
 * Besides carrying the rules, the presence of this object decides whether email and address are
 * asked for at all, so even an empty object turns them on.
 */
type AddressRules = Pick<
  ComponentProps<typeof AddressCollectionCell>,
  'validation' | 'allowPOBoxes' | 'allowOriginalAddress'
>;

/**
 * From the back end's names for what wasn't saved to the fields that show it. One name may mark
 * several fields, as firstLastName does, and a name without an entry here marks none.
 */
const FIELDS_OF: Partial<Record<NotSavedError['fields'][number], (keyof Profile)[]>> = {
  email: ['email'],
  firstLastName: ['firstName', 'lastName'],
  homeAddress: ['homeAddress'],
  ssnOrItin: ['ssnOrItin'],
  dateOfBirth: ['dateOfBirth'],
};

/**
 * setValue by itself neither marks a field as dirty nor checks it. Without the dirty mark, known
 * values that arrive later would replace what was entered through it.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Who applies, and how they are reached. */
export function ProfileForm(props: ProfileFormProps) {
  const {
    known,
    showsNames = false,
    addressRules,
    identity,
    isEditable = true,
    buttonText = templateTs1('continue'),
    isWaiting = false,
    product,
    testID,
    onLeave,
    onSubmit,
    title,
    subtitle,
    buttonAnalytics,
    loggerNamespace,
    children,
  } = props;
  const form = useProfileForm(known, {
    showsNames,
    addressRules,
    identitySchema: identity?.schema,
    isEditable,
  });
  const { control, formState, setValue } = form;
  // The address cell is handed no error, so its message shows in a tooltip below it, and only
  // where the back end didn't save the address.
  const { email: emailError, homeAddress: addressError } = formState.errors;
  const { run, isBusy } = useUninterrupted();
  // The ref is read at the moment of leaving, so the cleanup below calls the current onLeave with
  // the current values, not those of the first render.
  const leave = useLatestRef(() => onLeave?.(form.getValues()));
  useEffect(() => () => leave.current(), [leave]);
  const send = form.handleSubmit(async (typed) => {
    // The schemas give back only the parts that were checked. getValues comes first to fill in the
    // rest, such as known names when showsNames is false, and the checked values win where both
    // have a field.
    const notSaved = await onSubmit({ ...form.getValues(), ...typed });
    const message = templateTs1('confirmProfileUserFormError');
    // Without an answer the list is empty and nothing is marked. An answer of email and
    // firstLastName marks email, firstName and lastName.
    for (const name of notSaved?.flatMap((field) => FIELDS_OF[field] ?? []) ?? []) {
      // isOnlyUnsaved and the address tooltip both look for exactly this type, so it has to change
      // in all three places together.
      form.setError(name, { type: 'root.serverError', message });
    }
  });
  // The Enter key works also while the button doesn't.
  const submit = () => {
    if (!isWaiting) run(send);
  };
  return (
    <FormPage
      title={title}
      subtitle={subtitle}
      buttonText={buttonText}
      buttonAnalytics={buttonAnalytics}
      buttonTestID={`${testID}-button`}
      isReady={formState.isValid || isOnlyUnsaved(formState.errors)}
      isBusy={isBusy}
      isWaiting={isWaiting}
      onSubmit={submit}
      product={product}
      backgroundColor="backgroundSecondary"
      testID={`${testID}-screen`}
    >
      <Box gap="s">
        {showsNames ? (
          <NameFields
            form={form as never}
            editable={isEditable && !isBusy}
            autoFocusWithDelay={false}
            product={product}
            onSubmit={submit}
            testID={testID}
          />
        ) : null}
        {addressRules ? (
          <>
            <EmailControllerTextInput
              control={control}
              name="email"
              label={templateTs1('emailPlaceholder')}
              loggerNamespace={loggerNamespace}
              editable={isEditable && !isBusy}
              autoFocusWithDelay={!showsNames}
              isError={emailError !== undefined}
              tooltip={emailError?.message}
              onClearPress={isEditable ? () => setValue('email', '', TOUCHED) : undefined}
              onEnterKeyPress={submit}
              product={product}
              testID={`${testID}-email`}
            />
            <Controller
              control={control}
              name="homeAddress"
              render={({ field }) => (
                <AddressCollectionCell
                  {...addressRules}
                  ref={field.ref}
                  label={templateTs1('onboardingReviewHomeAddressHeader')}
                  initialAddressValue={field.value}
                  onConfirm={(address) => setValue('homeAddress', address, TOUCHED)}
                  disabled={!isEditable || isBusy}
                  product={product}
                  testID={`${testID}-address`}
                />
              )}
            />
          </>
        ) : null}
        {addressError?.type === 'root.serverError' ? (
          <TextInputTooltip
            isError
            tooltip={addressError.message}
            testID={`${testID}-address-error`}
          />
        ) : null}
        {identity ? (
          <FormProvider {...form}>
            <IdentityFields
              {...identity}
              autoFocusWithDelay={!showsNames && !addressRules}
              onSubmit={submit}
              product={product}
              testID={testID}
            />
          </FormProvider>
        ) : null}
        {children}
      </Box>
    </FormPage>
  );
}

/** What the back end didn't save may be sent again as it is. */
function isOnlyUnsaved(errors: FieldErrors<Form>): boolean {
  // An error from setError makes the form invalid, which alone would shut the button. Only server
  // errors gives true; one schema error among them gives false. An empty list must be ruled out
  // first, as every() is true for it and an untouched, incomplete form would count as ready.
  const found = Object.values(errors);
  return found.length > 0 && found.every((error) => error?.type === 'root.serverError');
}

type Form = Partial<Profile>;

type Fields = {
  showsNames: boolean;
  addressRules?: AddressRules;
  identitySchema?: v.GenericSchema<FieldValues>;
  isEditable: boolean;
};

/**
 * Text fields start as empty strings, so that they are controlled from the first render. There is
 * no such blank for an address, which stays undefined until one is known or confirmed.
 */
const NOTHING = { firstName: '', lastName: '', email: '', ssnOrItin: '', dateOfBirth: '' };

/** Only what can be corrected here is checked: the button would stay shut without a word. */
function useProfileForm(known: Partial<Profile>, fields: Fields) {
  const { showsNames, addressRules, identitySchema, isEditable } = fields;
  // Reduced to plain booleans here because callers may pass a new addressRules object on each
  // render; the booleans stay equal, so the memo below keeps its resolver.
  const asksForContact = addressRules !== undefined;
  const takesPOBoxes = addressRules?.allowPOBoxes === true;
  const domainNames = useEmailDomainNames();
  // Rebuilt only when a dependency changes. identitySchema is compared by reference, so a caller
  // that makes the schema anew while rendering gets a new resolver each time.
  const resolver = useMemo(() => {
    // Without a resolver, useForm falls back on whatever rules the inputs register themselves.
    if (!isEditable) return undefined;
    const { topLevelDomains, ...domains } = domainNames;
    const contact = [
      emailSchema({ allowedTLDs: topLevelDomains, ...domains }),
      v.object({ homeAddress: addressSchema(takesPOBoxes) }),
    ];
    // The parts that are on are joined, and each must pass: with names off, but contact and
    // identity on, the email, address and identity schemas apply.
    const schemas = [
      ...(showsNames ? [nameSchema] : []),
      ...(asksForContact ? contact : []),
      ...(identitySchema ? [identitySchema] : []),
    ];
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(v.intersect(schemas)) as Resolver<Form, unknown, Profile>;
  }, [domainNames, showsNames, asksForContact, takesPOBoxes, identitySchema, isEditable]);
  // A field is first checked when it is left, and from then on at each change. When the content of
  // values changes the form resets to it, except for dirty fields: if the email was typed before
  // known brings an email and an address, the address is filled in and the typed email stays.
  return useForm<Form, unknown, Profile>({
    mode: 'onTouched',
    resolver,
    defaultValues: NOTHING,
    values: { ...NOTHING, ...known },
    resetOptions: { keepDirtyValues: true },
  });
}
