/*
 * Takes a new phone number during account recovery and passes it to the recovery code screen. A
 * number in use comes back as errorType in the route params and shows as text on the form.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import { EditPhoneNumberCommon } from '../contact/EditPhoneNumberCommon';
import type { ContactRecoveryRoutes } from './routes';

type Props = NativeStackScreenProps<ContactRecoveryRoutes, 'RecoveryEditPhoneNumber'>;

export function RecoveryEditPhoneNumberScreen({ route, navigation }: Props) {
  const isTaken = route.params?.errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditPhoneNumberCommon
      analytics="RecoveryEditPhoneButton"
      errorMessage={isTaken ? templateTs1('phoneNumberTakenErrorText') : undefined}
      onSubmit={(phoneNumber) => {
        // Removes the old refusal before leaving, so it isn't shown on return.
        navigation.setParams({ errorType: undefined });
        navigation.navigate('RecoveryEditPhoneNumberSubmitOTP', { otpSentTo: phoneNumber });
      }}
    />
  );
}
