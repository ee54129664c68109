import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenLoading } from '@/core/navigation/ScreenLoading';
import type { SignInRoutes } from '../routes';
import { PasscodeChoicePage } from '../setPasscode/PasscodeChoicePage';
import { useNewPasscode } from './useNewPasscode';
import { useResetToken } from './useResetToken';

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeReset'>;

/** Where a reset link leads, and where the new passcode is chosen once everything is proven. */
export function PasscodeResetScreen({ route, navigation }: Props) {
  const { resetToken } = route.params;
  const { isProven, hasFailed, retry } = useResetToken({ resetToken, navigation });
  if (isProven) return <NewPasscode resetToken={resetToken} />;
  return <ScreenLoading hasFailed={hasFailed} onRetry={retry} />;
}

const NewPasscode = ({ resetToken }: { resetToken: string }) => (
  <PasscodeChoicePage {...useNewPasscode(resetToken)} />
);
