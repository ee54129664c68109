import { valibotResolver } from '@hookform/resolvers/valibot';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { formatPhoneNumberForApi, toPhoneNumber } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandStartPhoneNumberOwnershipMutation } from '@/domain/authUser/authUserCommands';
import { useAuthUserPhoneNumber } from '@/domain/authUser/authUserQueries';
import './strings';

interface Props {
  /** Takes the number, as it was typed, once a code has been sent there. */
  onSubmit: (phoneNumber: string) => void;
  /** The button's name for analytics. */
  analytics: string;
  errorMessage?: string;
  subtitle?: string;
  /** Stands in the field in place of the number that the customer has. */
  phoneNumber?: string;
}

const logger = baseLogger.extend('Edit Phone');

/** Asks for another phone number and has a code sent to it. */
export function EditPhoneNumberCommon(props: Props) {
  const { onSubmit, analytics, errorMessage, phoneNumber, subtitle } = props;
  const { phoneNumber: current, isLoading } = useAuthUserPhoneNumber();
  const [startOwnership] = useAuthenticationCommandStartPhoneNumberOwnershipMutation();
  const errors = useMemo(
    () => (errorMessage ? { phoneNumber: { type: 'manual', message: errorMessage } } : undefined),
    [errorMessage],
  );
  const { control, formState, handleSubmit, setValue } = useForm({
    resolver: valibotResolver(phoneNumberSchema),
    defaultValues: { phoneNumber: '' },
    values: { phoneNumber: toPhoneNumber(phoneNumber ?? current) },
    resetOptions: { keepDirtyValues: true, keepErrors: true },
    errors,
  });
  useLoader({ isLoading, variant: 'opaque' });

  const submit = handleSubmit(async ({ phoneNumber }) => {
    try {
      await startOwnership({ phone_number: formatPhoneNumberForApi(phoneNumber) }).unwrap();
    } catch (error) {
      logger.error('Unable to complete START_PHONE_NUMBER_OWNERSHIP command', { error });
      return;
    }
    onSubmit(phoneNumber);
  });

  return (
    <QuestionPage
      title={templateTs1('profilePhoneNumberUpdate')}
      subtitle={subtitle}
      footer={
        <>
          <Text variant="title-xs-regular" color="contentTertiary">
            {templateTs1('phoneNumberDisclaimerText')}
            <InlineLink
              accessibilityRole="link"
              onPress={() => openUrlInBrowser(config.VANTU_TERMS_OF_SERVICE)}
              testID="edit-phone-number-terms"
            >
              {templateTs1('phoneNumberAgreementText')}
            </InlineLink>
            .
          </Text>
          <Spacer vertical="m" />
          <Button
            loading={formState.isSubmitting}
            analytics={[analytics]}
            onPress={() => void submit()}
            testID="edit-phone-number-form-button"
          >
            {templateTs1('continue')}
          </Button>
        </>
      }
      testID="edit-phone-number-form"
    >
      <PhoneNumberControllerTextInput
        control={control}
        name="phoneNumber"
        label={templateTs1('phonePlaceholder')}
        autoFocusWithDelay
        onClearPress={() => setValue('phoneNumber', '', { shouldDirty: true })}
        onEnterKeyPress={() => void submit()}
        testID="edit-phone-number-form-input"
      />
    </QuestionPage>
  );
}
