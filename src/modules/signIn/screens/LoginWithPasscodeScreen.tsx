import { useSessionManager } from '@/core/managers/useSessionManager';
import { loginWithPasscodeAndSetSession } from '@/core/session/loginWithPasscodeAndSetSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SecretEntry } from '../components/SecretEntry';
import { SignInLayout } from '../components/SignInLayout';

export function LoginWithPasscodeScreen() {
  const { signIn } = useSessionManager();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);

  const submit = async (passcode: string) => {
    await loginWithPasscodeAndSetSession({ passcode, deviceFingerprint });
    await signIn();
    return undefined;
  };

  return (
    <SignInLayout
      header={templateTs1('signInPasscodeHeader')}
      subheader={templateTs1('signInPasscodeSubheader')}
    >
      <SecretEntry
        autoComplete="current-password"
        label={templateTs1('signInPasscodeLabel')}
        length={4}
        secureTextEntry
        wrongKey="signInPasscodeError"
        onComplete={submit}
      />
    </SignInLayout>
  );
}
