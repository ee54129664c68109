import { Button } from 'vantu-ui/molecules/button/Button';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ContactSupportSheet } from '@/components/codeEntry/ContactSupportSheet';
import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSubmitAccountRecoveryOTP } from '@/domain/onboarding/recovery/useSubmitAccountRecoveryOTP';
import { useCheckDupeAccount } from '@/domain/onboarding/submission/useCheckDupeAccount';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { type RecoveryFlow, type RecoveryPageProps, useOpenRecoveryPage } from './RecoveryFlow';
import { useOpenRecoveredAccount } from './useOpenRecoveredAccount';
import './strings';

/** Takes the code that went to the account's e-mail, and opens the account. */
export function RecoveryInitialOTP({ flow, email }: RecoveryPageProps<'InitialOTP'>) {
  const { form, resend } = useRecoveryCode(flow);
  const { exitOnboarding } = useExitOnboarding();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  return (
    <>
      <EmailCodePage
        form={form}
        title={templateTs1('onboardBankingRecoveryCodeTitle')}
        subtitle={templateTs1('onboardBankingRecoveryCodeSubtitle', { email })}
        resend={resend}
        product="Cash"
        backgroundColor="backgroundSecondary"
        footer={
          <Button
            variant="tertiary"
            color="productCash"
            analytics={[`${flow.name}RecoveryInitialOTPNoAccessButton`]}
            onPress={openSheet}
            testID={`${flow.testID}-recovery-initial-otp-no-access-button`}
          >
            {templateTs1('onboardBankingRecoveryNoAccess')}
          </Button>
        }
        testID={`${flow.testID}-recovery-initial-otp`}
      />
      <ContactSupportSheet
        actionSheetRef={actionSheetRef}
        onPress={() => {
          closeSheet();
          exitOnboarding();
        }}
        product="Cash"
      />
    </>
  );
}

function useRecoveryCode(flow: RecoveryFlow) {
  const getApplication = useLazySelector(selectApplication);
  const recovery = useSubmitAccountRecoveryOTP();
  const openAccount = useOpenRecoveredAccount();
  const openPage = useOpenRecoveryPage(flow);
  // Each check that finds the account sends it a code.
  const checkDupeAccount = useCheckDupeAccount(flow.logger);

  const form = useCodeForm({
    loginType: 'email',
    redeem: recovery.redeem,
    goOn: async (proven) => {
      try {
        await recovery.goOn(proven);
      } catch (error) {
        flow.logger.error('Account recovery failed', { error });
        if (!proven.userId || isReplyLost(error) || isNotSent(error)) throw error;
        // The account is open, but not under the applicant's phone number.
        openPage('EditPhone', undefined);
        return 'more';
      }
      return openAccount();
    },
  });
  return { form, resend: () => checkDupeAccount(getApplication()) };
}
