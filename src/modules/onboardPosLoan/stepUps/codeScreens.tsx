import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardDeclinedReply, PosLoanReply } from '@/domain/posLoan/endpoints';
import { determinePosLoanOnboardingCardDeclinedNextScreen } from '@/domain/posLoan/nextPosLoanRoute';
import {
  useResendPosLoanEmailOTPMutation,
  useResendPosLoanSmsOTPMutation,
  useSubmitPosLoanEmailOTPMutation,
  useSubmitPosLoanSmsOTPMutation,
} from '@/domain/posLoan/posLoanCommandsApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPosLoanApplicationsProfile,
  selectPosLoanLast4PhoneNumber,
} from '@/domain/posLoan/posLoanSelectors';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** The lender has sent a code to the e-mail address of the application. */
export function PosLoanOnboardingEmailOTPStepupScreen() {
  const [submit] = useSubmitPosLoanEmailOTPMutation();
  const [resend] = useResendPosLoanEmailOTPMutation();
  const email = useAppSelector(selectPosLoanApplicationsProfile)?.email?.value;
  return (
    <CodeStepUp
      loginType="email"
      subtitle={
        email
          ? templateTs1('posLoanEmailStepupSubtitle', { email })
          : templateTs1('posLoanEmailStepupSubtitleWithoutEmail')
      }
      submit={(code) => submit(code).unwrap()}
      resend={(loan) => resend(loan).unwrap()}
    />
  );
}

/** The lender has texted a code to the applicant's phone. */
export function PosLoanOnboardingSmsOTPStepupScreen() {
  const [submit] = useSubmitPosLoanSmsOTPMutation();
  const [resend] = useResendPosLoanSmsOTPMutation();
  const last4PhoneNumber = useAppSelector(selectPosLoanLast4PhoneNumber);
  return (
    <CodeStepUp
      loginType="sms"
      subtitle={
        last4PhoneNumber
          ? templateTs1('posLoanSmsStepupSubtitle', { last4PhoneNumber })
          : templateTs1('posLoanSmsStepupSubtitleWithoutNumber')
      }
      submit={(code) => submit(code).unwrap()}
      resend={(loan) => resend(loan).unwrap()}
    />
  );
}

type Loan = { posLoanId: string };

interface Props {
  loginType: 'email' | 'sms';
  subtitle: string;
  submit: (code: Loan & { otp: string }) => Promise<PosLoanReply | CardDeclinedReply>;
  resend: (loan: Loan) => Promise<unknown>;
}

function CodeStepUp({ loginType, subtitle, submit, resend }: Props) {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const loan = () => ({ posLoanId: getPosLoanId() ?? '' });
  const { open, openNext } = useNextPosLoanPage();
  const form = useCodeForm({
    loginType,
    redeem: (otp) => submit({ ...loan(), otp }),
    // The code is used up, so that nobody comes back to it.
    goOn: async (reply) =>
      reply.application
        ? openNext(reply.application, 'alone')
        : open(determinePosLoanOnboardingCardDeclinedNextScreen(reply), 'alone'),
  });
  return (
    <EmailCodePage
      form={form}
      subtitle={subtitle}
      resend={() => resend(loan())}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID={`pos-loan-onboarding-${loginType}-otp-stepup`}
    />
  );
}
