/*
 * Collects a first and last name, checks them against nameSchema and hands them to
 * useBeginApplication. The page's button and the name fields share one submit, which passes
 * through useOneAtATime and then the form's validation. Depending on the session, the application
 * begins right here or the sign-in opens first.
 */
import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Box } from 'vantu-ui/atoms/Box';
import { PrivacyLine } from '@/components/onboarding/banking/PrivacyLine';
import { NameFields } from '@/components/onboarding/NameFields';
import { nameSchema } from '@/core/forms/schemas/personSchemas';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CardFormPage } from '../questions/CardFormPage';
import { useOrTell } from '../stack/useTellFailure';
import { useBeginApplication } from './useBeginApplication';
import '@/components/onboarding/strings';

/** Asks whoever comes from outside for their legal name. */
export function CreditCardOnboardingNameScreen() {
  const form = useForm({
    mode: 'onTouched',
    resolver: valibotResolver(nameSchema),
    defaultValues: { firstName: '', lastName: '' },
  });
  // Reading both flags during render is what subscribes this component to them; react-hook-form
  // skips updates for state nobody reads.
  const { isValid, isSubmitting } = form.formState;
  const begin = useOrTell(useBeginApplication());
  const runOneAtATime = useOneAtATime();
  // handleSubmit waits for begin, so isSubmitting locks the fields meanwhile. That ends once the
  // sign-in page has been opened, not once the sign-in is finished.
  const submit = () => runOneAtATime(form.handleSubmit((names) => begin(names)));
  return (
    <CardFormPage
      title={templateTs1('onboardingFirstLastNameTitle')}
      subtitle={templateTs1('editNameSubtitle')}
      isReady={isValid}
      isBusy={isSubmitting}
      onSubmit={submit}
      analytics="CreditCardNameButton"
      testID="credit-card-name"
    >
      <Box gap="s">
        <NameFields
          form={form}
          autoCapitalize="words"
          editable={!isSubmitting}
          product="CreditCard"
          onSubmit={submit}
          testID="credit-card"
        />
        <PrivacyLine product="CreditCard" />
      </Box>
    </CardFormPage>
  );
}
