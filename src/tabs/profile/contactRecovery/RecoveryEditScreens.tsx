/*
 * Holds the recovery screens for editing an email address or phone number and for proving the
 * number by code. Each form passes its value on as otpSentTo, and the context 'recoveryEdit' makes
 * the code screen use the recovery handler. If the contact is taken, that handler pops back to the
 * form with an errorType.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EditEmailCommon } from '@/components/newEmail/EditEmailCommon';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import { EditPhoneNumberCommon } from '../contact/EditPhoneNumberCommon';
import { VerifyOTPCodeScreen } from '../contact/VerifyOTPCodeScreen';
import type { ContactRecoveryRoutes } from './routes';
import '../contact/strings';

type Props<Name extends keyof ContactRecoveryRoutes> = NativeStackScreenProps<
  ContactRecoveryRoutes,
  Name
>;

export function RecoveryEditEmailScreen({ route, navigation }: Props<'RecoveryEditEmail'>) {
  // Params may be undefined on a first visit, hence the optional access.
  const isTaken = route.params?.errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditEmailCommon
      analytics="RecoveryEditEmailButton"
      errorMessage={isTaken ? templateTs1('enrollmentConstraintViolationErrorText') : undefined}
      onSubmit={(email) => {
        // Must go before the customer returns, or the refusal of the former address would still
        // show.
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

export function RecoveryEditPhoneNumberScreen({
  route,
  navigation,
}: Props<'RecoveryEditPhoneNumber'>) {
  const isTaken = route.params?.errorType === ENROLLMENT_CONSTRAINT_VIOLATION;
  return (
    <EditPhoneNumberCommon
      analytics="RecoveryEditPhoneButton"
      errorMessage={isTaken ? templateTs1('phoneNumberTakenErrorText') : undefined}
      onSubmit={(phoneNumber) => {
        navigation.setParams({ errorType: undefined });
        // Sends only the number; the route's own screen below adds the type and context, whereas
        // the email form passes all three itself.
        navigation.navigate('RecoveryEditPhoneNumberSubmitOTP', { otpSentTo: phoneNumber });
      }}
    />
  );
}

/**
 * Builds a plain route object, which is enough because VerifyOTPCodeScreen reads nothing but
 * params.
 */
export const RecoveryEditPhoneNumberSubmitOTPScreen = ({
  route,
}: Props<'RecoveryEditPhoneNumberSubmitOTP'>) => (
  <VerifyOTPCodeScreen
    route={{
      params: { ...route.params, verificationType: 'PHONE', context: 'recoveryEdit' },
    }}
  />
);
