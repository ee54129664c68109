import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** For who is led out of the app: says how they get in, and that somebody new chooses a passcode then. */
export function useTextWithPasscode(text: string): string {
  const hasPasscode = useAppSelector(({ session }) => Boolean(session.session?.passcodeUserEmail));
  return `${text} ${templateTs1(hasPasscode ? 'passcodeKnown' : 'passcodeStillToChoose')}`;
}
