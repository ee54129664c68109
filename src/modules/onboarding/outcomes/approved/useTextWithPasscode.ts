import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** For who is led out of the app: a new account has no passcode yet, and the next sign-in asks for one. */
export function useTextWithPasscode(text: string): string {
  const hasPasscode = useAppSelector(({ session }) => Boolean(session.session?.passcodeUserEmail));
  return hasPasscode ? text : `${text} ${templateTs1('passcodeStillToChoose')}`;
}
