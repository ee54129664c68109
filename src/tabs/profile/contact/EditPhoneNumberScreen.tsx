/*
 * Takes a new phone number for the profile and sends the customer on to the code screen with it.
 * The route params bring results back: after a failed change, useProfileEditOTPOnSubmit pops to
 * this screen with errorType for a number in use, or with confirmedFor once a passcode is
 * confirmed.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import type { ProfileRoutes } from '../routes';
import { EditPhoneNumberCommon } from './EditPhoneNumberCommon';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'EditPhoneNumber'>;

export function EditPhoneNumberScreen({ route, navigation }: Props) {
  useScreenFocusTimer(route.name);
  // Params are undefined on a plain visit, so the fallback keeps the destructuring from throwing.
  const { errorType, confirmedFor } = route.params ?? {};
  const isTaken = errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditPhoneNumberCommon
      // The dialog for the passcode took the cursor along; a new field gets it anew.
      key={confirmedFor}
      phoneNumber={confirmedFor}
      subtitle={confirmedFor && templateTs1('contactPasscodeConfirmed')}
      analytics="ProfileEditPhoneButton"
      errorMessage={isTaken ? templateTs1('phoneNumberTakenErrorText') : undefined}
      onSubmit={(phoneNumber) => {
        // Cleared before leaving, so that coming back from the code screen doesn't show the old
        // refusal again.
        navigation.setParams({ errorType: undefined });
        navigation.navigate('VerifyOTPCode', {
          otpSentTo: phoneNumber,
          verificationType: 'PHONE',
          context: 'profileEdit',
        });
      }}
    />
  );
}
