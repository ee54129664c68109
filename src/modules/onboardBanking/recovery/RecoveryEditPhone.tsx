import { valibotResolver } from '@hookform/resolvers/valibot';
import { useForm } from 'react-hook-form';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { PhoneNumberControllerTextInput } from '@/core/forms/inputs/PhoneNumberControllerTextInput';
import { phoneNumberSchema } from '@/core/forms/schemas/personSchemas';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandStartPhoneNumberOwnershipMutation } from '@/domain/authUser/authUserCommands';
import { type RecoveryFlow, useOpenRecoveryPage } from './RecoveryFlow';
import '@/core/forms/schemas/strings';
import './strings';

/** Asks for another phone number for the account. */
export function RecoveryEditPhone({ flow }: { flow: RecoveryFlow }) {
  const { control, formState, handleSubmit, resetField } = useForm({
    resolver: valibotResolver(phoneNumberSchema),
    defaultValues: { phoneNumber: '' },
  });
  const sendCode = useSendCode(flow);
  const submit = () => void handleSubmit(({ phoneNumber }) => sendCode(phoneNumber))();
  const testID = `${flow.testID}-recovery-edit-phone`;
  return (
    <QuestionPage
      title={templateTs1('onboardingStartPasswordlessTitle')}
      subtitle={templateTs1('onboardBankingRecoveryPhoneSubtitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productCash"
          disabled={!formState.isValid}
          loading={formState.isSubmitting}
          analytics={[`${flow.name}RecoveryEditPhoneButton`]}
          onPress={submit}
          testID={`${testID}-next-button`}
        >
          {templateTs1('next')}
        </Button>
      }
      testID={`${testID}-screen`}
      titleTestID={testID}
    >
      <PhoneNumberControllerTextInput
        control={control}
        name="phoneNumber"
        label={templateTs1('onboardBankingRecoveryPhoneLabel')}
        product="Cash"
        autoFocusWithDelay
        errorMessage={formState.errors.phoneNumber?.message}
        onClearPress={() => resetField('phoneNumber')}
        onEnterKeyPress={submit}
        testID={testID}
      />
    </QuestionPage>
  );
}

/** What became of the code, in the words that the reports of each flow go by. */
const LOG_LINES = {
  OnboardBanking: {
    sent: 'User successfully started post app submission account recovery phone',
    notSent: 'Post app submission account recovery phone failed',
  },
  InAppOnboardBanking: { sent: undefined, notSent: 'startPhoneNumberOwnership failed' },
};

function useSendCode(flow: RecoveryFlow) {
  const [startOwnership] = useAuthenticationCommandStartPhoneNumberOwnershipMutation();
  const openPage = useOpenRecoveryPage(flow);
  const { sent, notSent } = LOG_LINES[flow.name];

  return async (typed: string) => {
    const phoneNumber = formatPhoneNumberForApi(typed);
    try {
      await startOwnership({ phone_number: phoneNumber }).unwrap();
      if (sent) flow.logger.info(sent);
      openPage('PhoneOTP', { phoneNumber });
    } catch (error) {
      // The customer has been told already.
      flow.logger.error(notSent, { error });
    }
  };
}
