import { useDigitsEntry } from '@/components/codeEntry/useDigitsEntry';
import { useSignInRefusal } from '@/components/codeEntry/useSignInRefusal';
import { Auth0MaxAttemptsError } from '@/core/auth/authErrors';
import { AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { runNetworkConnectivityTest } from '@/core/device/runNetworkConnectivityTest';
import { showNetworkAwareError } from '@/core/device/showNetworkAwareError';
import { useModal } from '@/core/hooks/useModal';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useFormSubmitOTP } from './useFormSubmitOTP';
import './strings';

const CODE_LENGTH = 6;

type Recipient = Pick<
  Parameters<typeof useFormSubmitOTP>[0],
  'realm' | 'username' | 'isNewCustomer'
>;

/** The code that was sent to a phone number or e-mail, and what comes of it. */
export function useCodeForm(recipient: Recipient) {
  const { realm } = recipient;
  const dispatch = useAppDispatch();
  const unassociatedUser = useModal();
  const submit = useFormSubmitOTP({ ...recipient, onUnassociatedUser: unassociatedUser.open });
  const { explain, lockedAccountModal } = useSignInRefusal({
    loginType: realm,
    wrongText: templateTs1('passwordlessCodeErrorText'),
    notCheckedText: templateTs1('passwordlessCodeNotCheckedText'),
    keepsDigits: true,
    showError: async () => {
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    },
  });
  const entry = useDigitsEntry({
    length: CODE_LENGTH,
    submit,
    explain: (error) =>
      error instanceof Auth0MaxAttemptsError
        ? { text: templateTs1('passwordlessCodeTooManyTriesText') }
        : explain(error),
  });

  return {
    ...entry,
    lockedAccountModal,
    unassociatedUserModal: {
      isUnassociatedPhoneNumber: realm === AUTH0_SMS_REALM,
      isVisible: unassociatedUser.isVisible,
      closeModal: unassociatedUser.close,
    },
  };
}
