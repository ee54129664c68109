import { useNavigation } from '@react-navigation/native';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { loginPasswordless } from '@/core/auth/loginPasswordless';
import { formatPhoneNumberForApi } from '@/core/format/phone/formatPhoneNumberForApi';
import { toPhoneNumber } from '@/core/format/phone/toPhoneNumber';
import { useSessionManager } from '@/core/managers/useSessionManager';
import { hasScope } from '@/core/session/hasScope';
import { SCOPES } from '@/core/session/scopes';
import { setSession } from '@/core/session/setSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SecretEntry } from '../components/SecretEntry';
import { SignInLayout } from '../components/SignInLayout';

export function CompletePhonePasswordlessScreen() {
  const { navigate } = useNavigation();
  const { signIn } = useSessionManager();
  const phoneNumber = useAppSelector((state) => state.login.login.phoneNumber) ?? '';
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);

  const submit = async (otp: string) => {
    const username = formatPhoneNumberForApi(phoneNumber);
    const token = await loginPasswordless({
      username,
      otp,
      realm: AUTH0_SMS_REALM,
      deviceFingerprint,
    });
    const session = await setSession(token, token.refreshToken);
    if (!session.userId) return templateTs1('signInNoAccount');
    if (hasScope(SCOPES.ACCOUNT_READY, token.scope)) await signIn();
    else if (session.passcodeUserEmail) navigate('LoginWithPasscode');
    else return templateTs1('signInNotPossibleHere');
  };

  return (
    <SignInLayout
      header={templateTs1('signInCodeHeader')}
      subheader={templateTs1('signInCodeSubheader', { phoneNumber: toPhoneNumber(phoneNumber) })}
    >
      <SecretEntry
        autoComplete="one-time-code"
        label={templateTs1('signInCodeLabel')}
        length={6}
        wrongKey="signInCodeError"
        onComplete={submit}
      />
    </SignInLayout>
  );
}
