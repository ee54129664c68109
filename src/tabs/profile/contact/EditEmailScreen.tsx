import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EditEmailCommon } from '@/components/newEmail/EditEmailCommon';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import type { ProfileRoutes } from '../routes';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'EditEmail'>;

export function EditEmailScreen({ route, navigation }: Props) {
  useScreenFocusTimer(route.name);
  const { errorType, confirmedFor } = route.params ?? {};
  const isTaken = errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditEmailCommon
      // The dialog for the passcode took the cursor along; a new field gets it anew.
      key={confirmedFor}
      email={confirmedFor}
      subtitle={confirmedFor && templateTs1('contactPasscodeConfirmed')}
      analytics="ProfileEditEmailButton"
      errorMessage={isTaken ? templateTs1('enrollmentConstraintViolationErrorText') : undefined}
      onSubmit={(email) => {
        navigation.setParams({ errorType: undefined });
        navigation.navigate('VerifyOTPCode', {
          otpSentTo: email,
          verificationType: 'EMAIL',
          context: 'profileEdit',
        });
      }}
    />
  );
}
