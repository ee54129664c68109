/*
 * Shows the passcode page to a returning customer and, once signed in, lets them in. The route's
 * inAccountRecovery param is passed on as wasSigningUp, and is undefined when the route has no
 * params.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from '../routes';
import { useLetCustomerIn } from '../useLetCustomerIn';
import '../strings';

type Props = NativeStackScreenProps<SignInRoutes, 'LoginWithPasscode'>;

export const LoginWithPasscodeScreen = ({ route }: Props) => (
  <PasscodeLoginPage
    title={templateTs1('loginWithPasscodeTitle')}
    subtitle={templateTs1('loginWithPasscodeSubtitle')}
    onSignedIn={useLetCustomerIn({ wasSigningUp: route.params?.inAccountRecovery })}
  />
);
