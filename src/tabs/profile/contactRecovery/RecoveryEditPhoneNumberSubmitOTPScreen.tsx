/*
 * Reuses the profile's code screen for a recovery phone number, adding the verification type and
 * context that this route's params don't carry.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { VerifyOTPCodeScreen } from '../contact/VerifyOTPCodeScreen';
import type { ContactRecoveryRoutes } from './routes';

type Props = NativeStackScreenProps<ContactRecoveryRoutes, 'RecoveryEditPhoneNumberSubmitOTP'>;

export const RecoveryEditPhoneNumberSubmitOTPScreen = ({ route }: Props) => (
  <VerifyOTPCodeScreen
    route={{
      params: { ...route.params, verificationType: 'PHONE', context: 'recoveryEdit' },
    }}
  />
);
