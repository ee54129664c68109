import { Auth0MaxAttemptsError } from '@/core/auth/authErrors';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useDigitsEntry } from './DigitsEntry';
import { useProof } from './useProof';
import { useSignInRefusal } from './useSignInRefusal';
import '@/core/forms/schemas/strings';
import './strings';

const CODE_LENGTH = 6;

interface Options<Proven> {
  loginType: 'email' | 'sms';
  /** Trades the code for what it proves, which works once. */
  redeem: (code: string) => Promise<Proven>;
  /**
   * Leads on, or answers "more" when another code is on its way. When it fails, it can be tried again
   * without another code.
   */
  goOn: (proven: Proven) => Promise<unknown>;
  /** Tells the customer of such a failure, in place of the usual dialog. */
  onGoOnFailed?: (error: unknown) => unknown;
}

/** The code that was sent to a phone number or e-mail, and what comes of it. */
export function useCodeForm<Proven>(options: Options<Proven>) {
  const { loginType, redeem, goOn, onGoOnFailed } = options;
  const dispatch = useAppDispatch();
  const code = useProof(redeem);
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType,
    wrongText: templateTs1('passwordlessCodeErrorText'),
    notCheckedText: templateTs1('passwordlessCodeNotCheckedText'),
    keepsDigits: true,
    showError: async (error) => {
      if (onGoOnFailed && code.isAccepted()) return onGoOnFailed(error);
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    },
  });
  const entry = useDigitsEntry({
    length: CODE_LENGTH,
    submit: async (digits) => {
      if ((await goOn(await code.prove(digits))) !== 'more') return undefined;
      code.forget();
      return 'more';
    },
    explain: (error) => {
      if (error instanceof Auth0MaxAttemptsError) {
        return { text: templateTs1('passwordlessCodeTooManyTriesText') };
      }
      const refusal = explain(error);
      return code.isAccepted()
        ? { ...refusal, text: templateTs1('passwordlessCodeAcceptedText') }
        : refusal;
    },
  });

  return {
    ...entry,
    clear: () => {
      code.forget();
      entry.clear();
    },
    lockedAccountModal,
  };
}
