/*
 * Collects an email address and a home address and, once both are valid, hands them to the
 * function from useQuestion, which saves them and leads on. The form follows the review data in
 * the onboarding state: a home address that turns up there flows into the form through its values.
 * The email field is bound through control, whereas the address input gets the form from
 * FormProvider and its press handler opens the page for editing.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { FormProvider, type Resolver, useForm } from 'react-hook-form';
import * as v from 'valibot';
import { Box } from 'vantu-ui/atoms/Box';
import { FormPage } from '@/components/onboarding/FormPage';
import { PosLoanOnboardingAddressControllerInput } from '@/components/posLoan/review/PosLoanOnboardingAddressControllerInput';
import { addressSchema } from '@/core/forms/address/addressSchema';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { EmailControllerTextInput } from '@/core/forms/inputs/EmailControllerTextInput';
import { emailSchema, useEmailDomainNames } from '@/core/forms/schemas/emailSchema';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePosLoanOnboardingApplicationReviewFormData } from '@/domain/posLoan/posLoanReviewForm';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { useQuestion } from './useQuestion';
import './strings';

type ContactInfo = { email: string; homeAddress: FormAddress };
/**
 * The address can be missing until one is known, so the form is partial while it is being filled
 * in. ContactInfo is what the resolver yields after validation, with both parts present.
 */
type Form = Partial<ContactInfo>;
type Props = NativeStackScreenProps<PosLoanOnboardingScreens, 'PosLoanOnboardingContactInfoScreen'>;

/**
 * By itself setValue neither marks a field dirty nor validates it. Without these flags, clearing a
 * known email would leave isValid as it was, and the next reset from the state would put the old
 * email back.
 */
const TOUCHED = { shouldDirty: true, shouldValidate: true };

/** Asks how the shopper is reached. The address is entered on a page of its own. */
export function PosLoanOnboardingContactInfoScreen({ navigation }: Props) {
  const answer = useQuestion('PosLoanOnboardingContactInfoScreen');
  const form = useContactForm();
  const { control, formState, handleSubmit, setValue } = form;
  const { email: error } = formState.errors;
  const { run, isBusy } = useUninterrupted();
  // The enter key calls this too, even while the button isn't ready. That does no harm to the
  // answer, as handleSubmit validates first and calls the inner function only with a valid email
  // and a complete address for convertToAddress.
  const submit = () =>
    run(
      handleSubmit(({ email, homeAddress }) =>
        answer({ email, address: convertToAddress(homeAddress) }),
      ),
    );
  return (
    <FormPage
      title={templateTs1('posLoanOnboardingContactInfoTitle')}
      subtitle={templateTs1('posLoanOnboardingContactInfoSubtitle')}
      buttonText={templateTs1('next')}
      buttonAnalytics={['PosLoanOnboardingContactInfoSubmitButton']}
      buttonTestID="pos-loan-onboarding-contact-info-submit-button"
      isReady={formState.isValid}
      isBusy={isBusy}
      onSubmit={submit}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID="pos-loan-onboarding-contact-info-screen"
    >
      <Box gap="s">
        <EmailControllerTextInput
          control={control}
          name="email"
          label={templateTs1('emailPlaceholder')}
          loggerNamespace="PosLoanOnboarding"
          editable={!isBusy}
          autoFocusWithDelay
          isError={error !== undefined}
          tooltip={error?.message}
          onClearPress={() => setValue('email', '', TOUCHED)}
          onEnterKeyPress={submit}
          product="Loans"
          testID="pos-loan-onboarding-contact-info-email"
        />
        <FormProvider {...form}>
          <PosLoanOnboardingAddressControllerInput
            name="homeAddress"
            inputPlaceholder={templateTs1('onboardingReviewHomeAddressHeader')}
            disabled={isBusy}
            onPressToNavigate={() =>
              navigation.navigate('PosLoanOnboardingEditHomeAddressScreenV2')
            }
            testID="pos-loan-onboarding-contact-info-home-address"
          />
        </FormProvider>
      </Box>
    </FormPage>
  );
}

/** Starts with what is known, and takes over the address when the shopper comes back with it. */
function useContactForm() {
  const { email, homeAddress } = usePosLoanOnboardingApplicationReviewFormData().state;
  const domainNames = useEmailDomainNames();
  const resolver = useMemo(() => {
    // Only the list of top level domains has another name in emailSchema; the rest is passed on
    // under the names it came with.
    const { topLevelDomains, ...domains } = domainNames;
    const schema = v.object({
      ...emailSchema({ allowedTLDs: topLevelDomains, ...domains }).entries,
      homeAddress: addressSchema(false),
    });
    // The schema's type knows no form that is still to be filled in.
    return valibotResolver(schema) as Resolver<Form, unknown, ContactInfo>;
  }, [domainNames]);
  // New values reset the form, but keepDirtyValues spares what was typed. Say the shopper types an
  // email and then adds an address: homeAddress changes, the form takes it over, and the typed
  // email stays although the state still holds the old one.
  return useForm<Form, unknown, ContactInfo>({
    mode: 'onTouched',
    resolver,
    defaultValues: { email: '' },
    values: useMemo(() => ({ email, homeAddress }), [email, homeAddress]),
    resetOptions: { keepDirtyValues: true },
  });
}
