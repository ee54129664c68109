import { useSessionManager } from '@/core/managers/useSessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PasscodeLoginPage } from './PasscodeLoginPage';
import './strings';

export const LoginWithPasscodeScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('loginWithPasscodeTitle')}
    subtitle={templateTs1('loginWithPasscodeSubtitle')}
    onSignedIn={useSessionManager().signIn}
  />
);
