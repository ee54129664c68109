/*
 * Collects the applicant's e-mail and addresses in a single react-hook-form form and hands the
 * result to the caller. The e-mail field gets the form's control as a prop, while the address
 * fields sit inside a FormProvider. One resolver checks both parts together. The button and the
 * enter key share one submit function, which validates, passes the values through
 * `withoutUnusedAddress` and only then calls `onSubmit`.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { FormProvider, type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import type { AddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  AddressCollectionFields,
  type Addresses,
  type AddressesForm,
  withoutUnusedAddress,
} from './AddressCollectionFields';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

export type ContactInfoForm = AddressesForm & { email: string };

/** With all that the form requires. */
export type ContactInfo = Addresses & { email: string };

interface Props extends BankingStepProps {
  /** What is on file already. */
  knownContactInfo?: Partial<ContactInfoForm>;
  homeAddressValidation?: AddressValidation;
  mailingAddressValidation?: AddressValidation;
  /** The mailing address counts only while the card goes there. */
  onSubmit: (contact: ContactInfo) => unknown;
}

/**
 * By default `setValue` neither marks a field dirty nor validates it. With these options a cleared
 * e-mail is checked at once, without waiting for the field to lose focus.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Asks how the applicant is reached: by e-mail, and where the card is to go. */
export function BankingContactInfoStep(props: Props) {
  const { knownContactInfo, homeAddressValidation, mailingAddressValidation, onSubmit, ...step } =
    props;
  const form = useContactForm(knownContactInfo);
  const { control, formState, handleSubmit, setValue } = form;
  const { email: emailError } = formState.errors;
  const runOneAtATime = useOneAtATime();
  // `handleSubmit` calls the inner function only when the resolver accepts the values. That
  // function returns what `onSubmit` gives, so for a promise `isSubmitting` stays true, and the
  // button busy, until it settles.
  const submit = () =>
    runOneAtATime(handleSubmit((contact) => onSubmit(withoutUnusedAddress(contact))));
  return (
    <BankingStep
      {...step}
      title={templateTs1('onboardBankingContactInfoTitle')}
      isReady={formState.isValid}
      isBusy={formState.isSubmitting}
      onSubmit={submit}
    >
      <Box gap="s">
        <EmailControllerTextInput
          control={control}
          name="email"
          label={templateTs1('emailPlaceholder')}
          loggerNamespace="Onboarding"
          product="Cash"
          autoFocusWithDelay
          isError={emailError !== undefined}
          tooltip={emailError?.message}
          onClearPress={() => setValue('email', '', TOUCHED)}
          onEnterKeyPress={submit}
          testID={`${step.testID}-email-input`}
        />
        <FormProvider {...form}>
          <AddressCollectionFields
            homeAddressValidation={homeAddressValidation}
            mailingAddressValidation={mailingAddressValidation}
            testID={step.testID}
          />
        </FormProvider>
      </Box>
    </BankingStep>
  );
}

function useContactForm(known: Partial<ContactInfoForm> = {}) {
  const domainNames = useEmailDomainNames();
  // The resolver is rebuilt only when the domain names change, not on each keystroke that renders
  // the step. The intersection means that the e-mail and the addresses must both pass before the
  // form is valid.
  const resolver = useMemo(() => {
    const { topLevelDomains, ...domains } = domainNames;
    const email = emailSchema({ allowedTLDs: topLevelDomains, ...domains });
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(v.intersect([email, homeAndMailingAddressSchema()])) as Resolver<
      ContactInfoForm,
      unknown,
      ContactInfo
    >;
  }, [domainNames]);
  // `known` is spread last, so what is on file wins over the blank defaults. react-hook-form takes
  // default values at the first render, so contact details that arrive later don't change the
  // fields; the caller has to have them before it shows this step.
  return useForm<ContactInfoForm, unknown, ContactInfo>({
    mode: 'onTouched',
    resolver,
    defaultValues: { email: '', sendCardToDifferentAddress: false, ...known },
  });
}
