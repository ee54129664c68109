import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { homeAndMailingAddressSchema } from '@/core/forms/address/addressSchema';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { AddressValidation } from '@/core/forms/addressVerification/useAddressValidation';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AddressCollectionCells } from './AddressCollectionCells';
import { BankingStep, type BankingStepProps } from './BankingStep';
import './strings';

export type ContactInfoForm = {
  email: string;
  homeAddress?: FormAddress;
  sendCardToDifferentAddress: boolean;
  mailingAddress?: FormAddress;
};

/** With all that the form requires. */
export type ContactInfo = ContactInfoForm & { homeAddress: FormAddress };

interface Props extends BankingStepProps {
  /** What is on file already. */
  knownContactInfo?: Partial<ContactInfoForm>;
  homeAddressValidation?: AddressValidation;
  mailingAddressValidation?: AddressValidation;
  /** The mailing address counts only while the card goes there. */
  onSubmit: (contact: ContactInfo) => unknown;
}

const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Asks how the applicant is reached: by e-mail, and where the card is to go. */
export function BankingContactInfoStep(props: Props) {
  const { knownContactInfo, homeAddressValidation, mailingAddressValidation, onSubmit, ...step } =
    props;
  const { control, formState, handleSubmit, getValues, setValue } =
    useContactForm(knownContactInfo);
  const { email: emailError } = formState.errors;
  const submit = () =>
    void handleSubmit(({ homeAddress, mailingAddress, ...contact }) => {
      if (!homeAddress) return;
      const ownMailingAddress = contact.sendCardToDifferentAddress ? mailingAddress : undefined;
      return onSubmit({ ...contact, homeAddress, mailingAddress: ownMailingAddress });
    })();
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
          testID={`${step.testID}-email-input`}
        />
        <AddressCollectionCells
          initialHomeAddressValue={getValues('homeAddress')}
          initialMailingAddressValue={getValues('mailingAddress')}
          initiallySentElsewhere={getValues('sendCardToDifferentAddress')}
          onConfirmHomeAddress={(address) => setValue('homeAddress', address, TOUCHED)}
          onMailingAddressToggle={(isOn) => setValue('sendCardToDifferentAddress', isOn, TOUCHED)}
          onConfirmMailingAddress={(address) => setValue('mailingAddress', address, TOUCHED)}
          homeAddressValidation={homeAddressValidation}
          mailingAddressValidation={mailingAddressValidation}
          disabled={formState.isSubmitting}
          product="Cash"
          testID={`${step.testID}-address-collection-cells`}
        />
      </Box>
    </BankingStep>
  );
}

function useContactForm(known: Partial<ContactInfoForm> = {}) {
  const domainNames = useEmailDomainNames();
  const resolver = useMemo(() => {
    const { topLevelDomains, ...domains } = domainNames;
    const email = emailSchema({ allowedTLDs: topLevelDomains, ...domains });
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(
      v.intersect([email, homeAndMailingAddressSchema()]),
    ) as Resolver<ContactInfoForm>;
  }, [domainNames]);
  return useForm<ContactInfoForm>({
    mode: 'onTouched',
    resolver,
    defaultValues: { email: '', sendCardToDifferentAddress: false, ...known },
  });
}
