import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import { EditEmailCommon } from '../contact/EditEmailCommon';
import { EditPhoneNumberCommon } from '../contact/EditPhoneNumberCommon';
import { VerifyOTPCodeScreen } from '../contact/VerifyOTPCodeScreen';
import type { ContactRecoveryRoutes } from './routes';

type Props = NativeStackScreenProps<ContactRecoveryRoutes, 'RecoveryEditEmail'>;

export function RecoveryEditEmailScreen({ route, navigation }: Props) {
  const isTaken = route.params?.errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditEmailCommon
      analytics="RecoveryEditEmailButton"
      errorMessage={isTaken ? templateTs1('enrollmentConstraintViolationErrorText') : undefined}
      onSubmit={(email) => {
        navigation.setParams({ errorType: undefined });
        navigation.navigate('VerifyOTPCode', {
          otpSentTo: email,
          verificationType: 'EMAIL',
          context: 'recoveryEdit',
        });
      }}
    />
  );
}

type RecoveryEditPhoneNumberScreenProps = NativeStackScreenProps<
  ContactRecoveryRoutes,
  'RecoveryEditPhoneNumber'
>;

export function RecoveryEditPhoneNumberScreen({
  route,
  navigation,
}: RecoveryEditPhoneNumberScreenProps) {
  const isTaken = route.params?.errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditPhoneNumberCommon
      analytics="RecoveryEditPhoneButton"
      errorMessage={isTaken ? templateTs1('phoneNumberTakenErrorText') : undefined}
      onSubmit={(phoneNumber) => {
        navigation.setParams({ errorType: undefined });
        navigation.navigate('RecoveryEditPhoneNumberSubmitOTP', { otpSentTo: phoneNumber });
      }}
    />
  );
}

type RecoveryEditPhoneNumberSubmitOTPScreenProps = NativeStackScreenProps<
  ContactRecoveryRoutes,
  'RecoveryEditPhoneNumberSubmitOTP'
>;

export const RecoveryEditPhoneNumberSubmitOTPScreen = ({
  route,
}: RecoveryEditPhoneNumberSubmitOTPScreenProps) => (
  <VerifyOTPCodeScreen
    route={{
      params: { ...route.params, verificationType: 'PHONE', context: 'recoveryEdit' },
    }}
  />
);
