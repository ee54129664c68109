import { usePasscodeSignInManager } from '@/core/managers/usePasscodeSignInManager';
import { useSessionManager } from '@/core/managers/useSessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PillButton } from '../components/PillButton';
import { SecretEntry } from '../components/SecretEntry';
import { SignInLayout } from '../components/SignInLayout';
import { signInByPasscode } from '../rules/signInByPasscode';

/** Lets a returning customer in with the passcode alone. */
export function PasscodeSignInScreen() {
  const { signIn, signOut } = useSessionManager();
  const { combinedPasscodeSignInInfo: info } = usePasscodeSignInManager();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const firstName = info?.first_name;

  const submit = async (passcode: string) => {
    if (!info) return templateTs1('signInFailed');
    await signInByPasscode({ info, passcode, deviceFingerprint });
    await signIn();
    return undefined;
  };

  return (
    <SignInLayout
      header={templateTs1(firstName ? 'signInReturnHeader' : 'signInReturnHeaderNoName', {
        firstName,
      })}
      subheader={templateTs1('signInPasscodeHeader')}
    >
      <SecretEntry
        autoComplete="current-password"
        label={templateTs1('signInPasscodeLabel')}
        length={4}
        secureTextEntry
        wrongKey="signInPasscodeError"
        onComplete={submit}
      />
      <PillButton text={templateTs1('signInReturnElsewise')} onPress={() => void signOut()} />
    </SignInLayout>
  );
}
