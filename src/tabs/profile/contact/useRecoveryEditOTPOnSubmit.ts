/*
 * Decides where a contact change ends during account recovery. useContactChange calls back here:
 * success, a closed identity check and general failures all return to the account details, and a
 * contact already in use returns to its edit form with an errorType.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { isEnrollmentConstraintViolationError } from '@/core/api/apiErrorPredicates';
import { isIDVCancelledError } from '@/core/identityCheck/idvErrors';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import type { ContactRecoveryRoutes } from '../contactRecovery/routes';
import {
  type ContactChangeOptions,
  explainContactFailure,
  useContactChange,
} from './useContactChange';
import './strings';

/** Ends a change that was begun while the customer gets back into an account. */
export function useRecoveryEditOTPOnSubmit(options: ContactChangeOptions) {
  const { verificationType, logger } = options;
  const navigation = useNavigation<NativeStackNavigationProp<ContactRecoveryRoutes>>();
  const dispatch = useAppDispatch();
  // Removes two screens, the code screen and the edit form under it, so this relies on the code
  // screen being opened straight from the form.
  const showDetails = () => navigation.pop(2);

  return useContactChange(options, {
    onChanged: showDetails,
    onExit: showDetails,
    onFailure(error) {
      if (isEnrollmentConstraintViolationError(error)) {
        navigation.popTo(
          verificationType === 'EMAIL' ? 'RecoveryEditEmail' : 'RecoveryEditPhoneNumber',
          { errorType: ENROLLMENT_CONSTRAINT_VIOLATION },
        );
        return;
      }
      // Goes back first, so a cancelled check returns quietly and other errors show their modal
      // over the details.
      showDetails();
      if (isIDVCancelledError(error)) return;
      logger.error('Unable to change a contact during account recovery', { error });
      dispatch(showErrorModal(explainContactFailure(error)));
    },
  });
}
