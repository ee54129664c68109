import type { Profile } from '@/components/onboarding/ProfileForm';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { creditScoreLogger as logger } from '@/domain/creditInsights/creditScoreLogger';
import {
  updateCreditScoreOnboardingUserDOB,
  updateCreditScoreOnboardingUserSSN,
} from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { type Applicant, useSaveApplicant } from '@/domain/onboarding/answers/useSaveApplicant';
import { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { explainUnsent } from '@/domain/onboarding/submission/applicationInDoubt';

/** Gives what the button of a question does: it saves the answers, and leads on once they are saved. */
export function useSaveAnswers(failureLog = 'Failed to update user profile info') {
  const dispatch = useAppDispatch();
  const save = useSaveApplicant(logger);
  return async (answers: Applicant, goOn: () => unknown) => {
    try {
      await save(answers);
      await goOn();
    } catch (error) {
      logger.error(failureLog, { error });
      dispatch(showErrorModal(explainUnsent(error)));
      if (error instanceof NotSavedError) return error.fields;
    }
  };
}

/** The same for who the customer is, which stays at hand until the application is sent. */
export function useSaveIdentity() {
  const dispatch = useAppDispatch();
  const save = useSaveAnswers('Error while submitting form');
  return (goOn: () => unknown) =>
    ({ ssnOrItin = '', dateOfBirth = '' }: Profile) =>
      save({ ssnOrItin, dateOfBirth }, () => {
        dispatch(updateCreditScoreOnboardingUserSSN(ssnOrItin));
        dispatch(updateCreditScoreOnboardingUserDOB(dateOfBirth));
        return goOn();
      });
}
