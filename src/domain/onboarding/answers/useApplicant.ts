import { ClientError, ErrorType } from '@/core/errors/ClientError';
import {
  selectApplicationId,
  selectApplicationPersonId,
} from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';

/** Gives the ids that go with every answer; without them nothing can be sent. */
export function useApplicant() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const getPersonId = useLazySelector(selectApplicationPersonId);
  return () => {
    const application_id = getApplicationId();
    const person_id = getPersonId();
    if (!application_id) {
      throw new ClientError({ message: 'No application', type: ErrorType.NoApplication });
    }
    if (!person_id) {
      throw new ClientError({ message: 'No personId', type: ErrorType.NoPersonID });
    }
    return { application_id, person_id };
  };
}
