/*
 * Takes the code from an applicant whose details match an existing account and turns it into a
 * recovery of that account. `useCodeForm` gets `redeem` and a wrapped `goOn`: the wrapper finishes
 * the recovery first and then swaps this screen for the account details. A resend has no call of
 * its own; it runs the duplicate check again on the stored application.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSubmitAccountRecoveryOTP } from '@/domain/onboarding/recovery/useSubmitAccountRecoveryOTP';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { useCheckDupeAccount } from '@/domain/onboarding/submission/useCheckDupeAccount';
import type { OnboardingRoutes } from '../routes';
import './strings';

const logger = baseLogger.extend('Account Recovery');

type Props = NativeStackScreenProps<OnboardingRoutes, 'CompleteEmailAccountRecoveryScreen'>;

/** For an applicant who has an account already: the code that went to its e-mail gives it back. */
export function CompleteEmailAccountRecoveryScreen({ route }: Props) {
  const { redeem, goOn } = useSubmitAccountRecoveryOTP();
  // Gives a function, not a value, so the application is read at the moment a code is accepted or
  // a resend is asked for.
  const getApplication = useLazySelector(selectApplication);
  const replaceScreen = useReplaceScreen();
  // Each check that finds the account sends it a code.
  const checkDupeAccount = useCheckDupeAccount(logger);
  const form = useCodeForm({
    loginType: AUTH0_EMAIL_REALM,
    redeem,
    goOn: async (recovery) => {
      // Read before the recovery goes on, so the name is that of the application as it stood until
      // then. With no application, no people or no first name it's an empty string.
      const firstName = getApplication()?.people[0]?.first_name ?? '';
      await goOn(recovery);
      // Waits for `goOn`: if that rejects, the customer stays on this screen.
      replaceScreen('VerifyAccountDetails', { firstName });
    },
  });
  return (
    <EmailCodePage
      form={form}
      title={templateTs1('accountRecoveryCodeTitle')}
      subtitle={templateTs1('accountRecoveryCodeSubtitle', { email: route.params.obfuscatedEmail })}
      resend={() => checkDupeAccount(getApplication())}
      backgroundColor="backgroundSecondary"
      testID="recovery-passwordless-input"
    />
  );
}
