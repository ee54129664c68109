import { SignInPage } from '@/components/codeEntry/SignInPage';
import { AUTH0_EMAIL_REALM } from '@/core/auth/endpoints';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CodeForm } from './CodeForm';
import { selectLoginEmail } from './loginSelectors';
import { useCodeForm } from './useCodeForm';
import { useResendEmailCode } from './useResendEmailCode';
import './strings';

export function CompleteEmailPasswordlessScreen() {
  const email = useAppSelector(selectLoginEmail);
  const form = useCodeForm({ realm: AUTH0_EMAIL_REALM, username: email });
  const resend = useResendEmailCode(email);
  return (
    <SignInPage
      title={templateTs1('completePasswordlessTitle')}
      subtitle={templateTs1('completePasswordlessSubtitle', { contact: email })}
    >
      <CodeForm
        form={form}
        onResendPress={() => {
          form.clear();
          void resend();
        }}
      />
    </SignInPage>
  );
}
