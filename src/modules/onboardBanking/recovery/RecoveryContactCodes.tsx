import { CodeForm } from '@/components/codeEntry/CodeForm';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { useOTPOnResend } from '@/components/codeEntry/useOTPOnResend';
import { QuestionPage } from '@/components/QuestionPage';
import { isNotShown } from '@/core/api/lostReply';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useSubmitRecoveryEmailOTP,
  useSubmitRecoveryPhoneOTP,
} from '@/domain/onboarding/recovery/useSubmitRecoveryContactOTP';
import type { RecoveryFlow, RecoveryPageProps } from './RecoveryFlow';
import { useOpenRecoveredAccount } from './useOpenRecoveredAccount';
import './strings';

export const RecoveryEmailOTP = ({ flow, email }: RecoveryPageProps<'EmailOTP'>) => (
  <ContactCode
    flow={flow}
    kind="email"
    contact={email}
    submission={useSubmitRecoveryEmailOTP({ email })}
  />
);

export const RecoveryPhoneOTP = ({ flow, phoneNumber }: RecoveryPageProps<'PhoneOTP'>) => (
  <ContactCode
    flow={flow}
    kind="phone"
    contact={phoneNumber}
    submission={useSubmitRecoveryPhoneOTP({ phoneNumber })}
  />
);

interface Props {
  flow: RecoveryFlow;
  kind: 'email' | 'phone';
  /** Where the code went. */
  contact: string;
  submission: ReturnType<typeof useSubmitRecoveryEmailOTP | typeof useSubmitRecoveryPhoneOTP>;
}

/** Takes the code that proves a new e-mail or phone number, and opens the account that it is for. */
function ContactCode({ flow, kind, contact, submission }: Props) {
  const isPhone = kind === 'phone';
  const openAccount = useOpenRecoveredAccount();
  const { handleResendOTP } = useOTPOnResend({
    context: 'accountRecovery',
    verificationType: isPhone ? 'PHONE' : 'EMAIL',
    sendTo: contact,
  });
  const form = useCodeForm({
    loginType: isPhone ? 'sms' : 'email',
    redeem: submission.redeem,
    goOn: async (proof) => {
      await submission.goOn(proof).catch((error) => {
        flow.logger.error(`Account recovery failed for the new ${kind}`, { error });
        // The change is made all the same; only the account doesn't show it yet.
        if (!isNotShown(error)) throw error;
      });
      await openAccount();
    },
  });
  return (
    <QuestionPage
      title={templateTs1('onboardBankingRecoveryCodeTitle')}
      subtitle={templateTs1('onboardBankingRecoveryContactCodeSubtitle', {
        contact: isPhone ? formatPhoneNumberForDisplay(contact) : contact,
      })}
      backgroundColor="backgroundSecondary"
    >
      <CodeForm
        form={form}
        onResendPress={() => {
          form.clear();
          void handleResendOTP();
        }}
        product="Cash"
        testID={`${flow.testID}-recovery-${kind}-otp`}
      />
    </QuestionPage>
  );
}
