/*
 * Three screens that identify a customer by a code so that the support chat can open. The first
 * takes a phone number and leaves sending the code and moving on to `useSupportSignIn`. The other
 * two redeem a code, one from a text and one from an e-mail, and then put the chat in their own
 * place. A code screen can also be the first one seen, when the contact was already known.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { EmailCodePage } from '@/components/codeEntry/EmailCodePage';
import { PhoneNumberPage } from '@/components/codeEntry/PhoneNumberPage';
import {
  SubmitOTPFormTemplateError,
  SubmitOTPScreenTemplate,
} from '@/components/codeEntry/SubmitOTPScreenTemplate';
import { useCodeForm } from '@/components/codeEntry/useCodeForm';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { AUTH0_EMAIL_REALM, AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { showNetworkAwareError } from '@/core/device/network';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { useHoldSwipe } from '@/core/navigation/useHoldSwipe';
import { useInterceptBack } from '@/core/navigation/useInterceptBack';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCompletePasswordless } from '@/domain/onboarding/signUp/useCompletePasswordless';
import type { PasscodeSignInRoutes } from '../routes';
import { usePasscodeSignInNavigation } from '../useSignInNavigation';
import { useSupportSignIn } from './useSupportSignIn';
import '@/components/codeEntry/strings';
import '@/core/forms/schemas/strings';
import './strings';

/**
 * Both code screens redeem under this one flow name, whichever way the code was sent.
 */
const FLOW = 'support';
const CHAT = { origin: 'PASSCODE_SIGN_IN_RESET_PASSCODE' };

/** Asks for the number of a customer whom the device doesn't remember, or who has another by now. */
export function StartPhonePasswordlessSupportScreen() {
  const startSupportSignIn = useSupportSignIn();
  return (
    <PhoneNumberPage
      subtitle={templateTs1('supportSignInSubtitle')}
      onSubmit={(phoneNumber) => startSupportSignIn({ phoneNumber })}
      buttonAnalytics={['StartPhonePasswordlessSupportButton']}
      testID="start-phone-passwordless-support"
    />
  );
}

/** Opens the chat with the code that was texted. */
export function CompletePhonePasswordlessSupportScreen({
  route: { params },
}: StaticScreenProps<PasscodeSignInRoutes['CompletePhonePasswordlessSupport']>) {
  const { popTo, replace } = usePasscodeSignInNavigation();
  const completePasswordless = useCompletePasswordless(FLOW);
  const dispatch = useAppDispatch();
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: AUTH0_SMS_REALM,
    wrongText: templateTs1('passwordlessCodeErrorText'),
    notCheckedText: templateTs1('passwordlessCodeNotCheckedText'),
    showError: () => dispatch(showNetworkAwareError()),
  });
  // The number screen may not be in the stack, since a known number leads straight to the code.
  // React Navigation's `popTo` covers that too: it then puts the number screen in place of this
  // one.
  const askForNumber = () => popTo('StartPhonePasswordlessSupport');
  // Going back does the same as asking for a different number, instead of returning to whichever
  // screen came before.
  useInterceptBack(() => {
    askForNumber();
    return true;
  });
  useHoldSwipe(true);

  const submit = async (username: string, otp: string) => {
    try {
      await completePasswordless({ username, otp, realm: AUTH0_SMS_REALM });
    } catch (error) {
      // The template gets its own kind of error, carrying just the text that `explain` made of the
      // original. Throwing also skips the `replace` below, so the chat stays closed after a
      // refused code.
      throw new SubmitOTPFormTemplateError(explain(error).text);
    }
    // Replacing, rather than navigating, takes this screen out of the stack, so Back from the chat
    // doesn't lead to a code that has been used.
    replace('SupportChatAuth', CHAT);
  };
  return (
    <>
      <SubmitOTPScreenTemplate
        // Who has forgotten the passcode may be anybody.
        subtitle={templateTs1('supportSignInCodeSubtitle', {
          lastFour: params.phoneNumber.slice(-4),
        })}
        phoneNumber={params.phoneNumber}
        onSubmit={submit}
        onSendToDifferentNumberTap={askForNumber}
        withSquiggle={false}
        testID="complete-phone-passwordless-support-screen"
      />
      <LockedAccountModal {...lockedAccountModal} />
    </>
  );
}

/** The same with the code that was sent by e-mail. */
export function CompleteEmailPasswordlessSupportScreen({
  route: { params },
}: StaticScreenProps<PasscodeSignInRoutes['CompleteEmailPasswordlessSupport']>) {
  const { email } = params;
  const { replace } = usePasscodeSignInNavigation();
  const completePasswordless = useCompletePasswordless(FLOW);
  const form = useCodeForm({
    loginType: AUTH0_EMAIL_REALM,
    // The address from the route is the username. It has to be the one that the code went to, and
    // `resend` below uses the same.
    redeem: (otp) => completePasswordless({ username: email, otp, realm: AUTH0_EMAIL_REALM }),
    // Runs the same step as the text-message screen: the chat takes this screen's place.
    goOn: async () => replace('SupportChatAuth', CHAT),
  });
  return (
    <EmailCodePage
      form={form}
      subtitle={templateTs1('completePasswordlessSubtitle', { contact: email })}
      resend={() => startEmailPasswordless(email)}
      testID="complete-email-passwordless-support-screen"
    />
  );
}
