import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { usePasscodeChoice } from '@/components/codeEntry/passcode/usePasscodeChoice';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { isDeadLinkApiError } from '@/core/api/apiErrorPredicates';
import { Auth0BlockedAccountError } from '@/core/auth/authErrors';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import { baseLogger } from '@/core/logger/baseLogger';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import { getSession } from '@/core/session/getSession';
import { setSession } from '@/core/session/setSession';
import { explainEndedSession } from '@/core/signIn/leaveSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandResetPasscodeMutation,
  useAuthenticationCommandStartPasscodeResetMutation,
} from '@/domain/authUser/authUserCommands';
import {
  answerWithNewPasscode,
  usePasscodeReset,
} from '@/domain/onboarding/signUp/usePasscodeReset';
import type { SignInRoutes } from '../routes';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import type { useSignInNavigation } from '../useSignInNavigation';
import './strings';
import '@/components/codeEntry/passcode/strings';

const logger = baseLogger.extend('Passcode Reset');

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeReset'>;

interface Options {
  resetToken: string;
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch' | 'pop' | 'replace'>;
}

/** Where a reset link leads, and where the new passcode is chosen once everything is proven. */
export function PasscodeResetScreen({ route, navigation }: Props) {
  const { resetToken } = route.params;
  const { canChoose, hasFailed, retry } = useResetToken({ ...route.params, navigation });
  if (canChoose) return <NewPasscode resetToken={resetToken} navigation={navigation} />;
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}

const NewPasscode = (options: Options) => <PasscodeChoicePage {...useNewPasscode(options)} />;

/** Takes the new passcode in exchange for the token, and signs in with it: where it was asked for, if it was. */
function useNewPasscode({ resetToken, navigation }: Options) {
  // Once it's there, the token is spent, and only signing in is left.
  const saved = useRef<{ passcode: string; username: string }>(undefined);
  const [resetPasscode] = useAuthenticationCommandResetPasscodeMutation();
  const deviceFingerprint = useAppSelector(selectDeviceFingerprint);
  const dispatch = useAppDispatch();
  const toast = useToast();
  const routeByUserStatus = useRouteByUserStatus({
    logger,
    done: 'passcode set',
    // A partner's visit may be under way.
    wasSigningUp: true,
  });
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: 'passcode',
    wrongText: templateTs1('passcodeErrorText'),
    notCheckedText: templateTs1('passcodeNotSavedText'),
    showError: () => dispatch(showErrorModal()),
  });

  const reset = async (passcode: string) => {
    const reply = await resetPasscode({ reset_token: resetToken, passcode }).unwrap();
    toast.show({ header: templateTs1('passcodeResetDoneToast') });
    return { passcode, username: reply.auth_properties.username };
  };

  const choice = usePasscodeChoice({
    save: async (passcode) => {
      if (saved.current?.passcode !== passcode) saved.current = await reset(passcode);
      const session = await getSession();
      // The page below may ask somebody else, or know the customer by another name.
      const isAskedBelow = session?.passcodeUserEmail === saved.current.username;
      if (isAskedBelow && answerWithNewPasscode(passcode)) {
        navigation.pop();
        return;
      }
      const { accessToken } = session?.token ?? {};
      const token = await loginWithPasscode({ ...saved.current, accessToken, deviceFingerprint });
      await routeByUserStatus(await setSession(token, token.refreshToken));
    },
    explain: (error) => {
      logger.error('Unable to choose a new passcode', { error });
      const isLocked = error instanceof Auth0BlockedAccountError;
      if (isLocked || !(saved.current || isDeadLinkApiError(error))) return explain(error);
      // Else it took too long, or the reply to an earlier try got lost: a new sign-in tells.
      const body = saved.current ? 'passcodeResetSavedBody' : 'passcodeResetInDoubtBody';
      navigation.replace('InvalidMagicLink', {
        title: explainEndedSession().headerText,
        body: templateTs1(body),
      });
      return { text: '' };
    },
  });
  return { choice, lockedAccountModal };
}

/** Finds out whether a token already lets the customer choose a passcode, or what must be proven first. */
function useResetToken({ resetToken, isProven, navigation }: Options & { isProven?: boolean }) {
  const [state, setState] = useState<'asking' | 'choosing' | 'failed'>('asking');
  const [start] = useAuthenticationCommandStartPasscodeResetMutation();
  const { navigateOnStatus } = usePasscodeReset({ navigation, setIsLoading: () => {} });

  const refuseLink = () =>
    navigation.replace('InvalidMagicLink', { body: templateTs1('passcodeResetDeadLinkBody') });

  const ask = async () => {
    setState('asking');
    try {
      const step = await start({ reset_token: resetToken }).unwrap();
      if (step.status !== 'SET_PASSCODE') navigateOnStatus(step);
      else if (isProven) setState('choosing');
      // Whoever sent the link has given the proofs: it would lead into their account.
      else refuseLink();
    } catch (error) {
      logger.error('Unable to start choosing a new passcode', { error });
      if (isDeadLinkApiError(error)) refuseLink();
      else setState('failed');
    }
  };
  const begin = useEffectEvent(ask);
  useEffect(() => void begin(), []);
  return {
    canChoose: state === 'choosing',
    hasFailed: state === 'failed',
    retry: () => void ask(),
  };
}
