/*
 * Decides where a contact change begun in the profile ends. useContactChange does the work and
 * calls back here: success and a closed identity check lead to ProfileDetails, while failures are
 * sorted by kind. Some return to the edit form with a param that explains why, others end at the
 * denial screen or in an error modal.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  isAuthStepUpPasscodeApiError,
  isEnrollmentConstraintViolationError,
  isRiskProfileManagementApiError,
} from '@/core/api/apiErrorPredicates';
import { isIDVCancelledError, isIDVPollingMaxError } from '@/core/identityCheck/idvErrors';
import { useAuthStepUp } from '@/core/signIn/useAuthStepUp';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ENROLLMENT_CONSTRAINT_VIOLATION } from '@/domain/profile/contactTypes';
import { useProfileNavigation } from '../useProfileNavigation';
import {
  type ContactChangeOptions,
  explainContactFailure,
  useContactChange,
} from './useContactChange';
import './strings';

/** Ends a change that was begun in the profile. */
export function useProfileEditOTPOnSubmit(options: ContactChangeOptions) {
  const { otpSentTo, verificationType, logger } = options;
  const isEmail = verificationType === 'EMAIL';
  // The route to pop back to, which must match the kind of contact being changed.
  const form = isEmail ? 'EditEmail' : 'EditPhoneNumber';
  const navigation = useProfileNavigation();
  const { showStepUpModal } = useAuthStepUp();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const showDetails = () => navigation.popTo('ProfileDetails');

  const onFailure = (error: unknown) => {
    if (isRiskProfileManagementApiError(error) || isIDVPollingMaxError(error)) {
      logger.error('Failed to update user profile', { error });
      // Replaces the code screen, so going back from the denial doesn't reach it.
      navigation.replace('ProfileChangeDenied');
    } else if (isEnrollmentConstraintViolationError(error)) {
      logger.error(`EnrollmentConstraintViolationError navigating back to ${form}`);
      // Merging keeps the form's other params: { confirmedFor } becomes { confirmedFor, errorType
      // }.
      navigation.popTo(form, { errorType: ENROLLMENT_CONSTRAINT_VIOLATION }, { merge: true });
    } else if (isAuthStepUpPasscodeApiError(error)) {
      showStepUpModal({
        // Without merge, an earlier errorType is dropped and the form opens with the confirmed
        // number. The customer then submits again for a new code.
        onComplete: () => navigation.popTo(form, { confirmedFor: otpSentTo }),
        onExit: navigation.goBack,
      });
    } else {
      // Runs before the cancel check, so a cancelled identity check still leaves the code screen,
      // but with no log entry or modal.
      showDetails();
      if (isIDVCancelledError(error)) return;
      logger.error('Error when trying to submit profile updates with otp.', {
        team_tag: 'SOAP',
        error,
      });
      dispatch(showErrorModal(explainContactFailure(error)));
    }
  };

  return useContactChange(options, {
    onChanged() {
      showDetails();
      toast.show({
        header: isEmail ? templateTs1('emailUpdated') : templateTs1('phoneNumberUpdated'),
        product: 'Brand',
      });
    },
    onExit: showDetails,
    onFailure,
  });
}
