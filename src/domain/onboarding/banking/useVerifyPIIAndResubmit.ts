import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { PATIENT, useAwaitApplication } from '../answers/useAwaitApplication';
import { isUndecided, makeLongPendingCheck } from '../decisions';
import type { AcceptedDocument } from '../endpoints';
import { useSubmitAdditionalPiiStepupMutation } from '../onboardingCommandsApi';
import { APIError } from '../onboardingErrors';
import { ApplicationInDoubtError } from '../submission/applicationInDoubt';
import { useSendApplication } from '../submission/useSendApplication';
import { applicantOf } from './applicantOf';
import { isApplicationStatusUpdatedAfterPIIUpdate } from './applicationRules';

/** What was asked for once more, as typed. */
export type CorrectedDetails = {
  firstName?: string;
  lastName?: string;
  /** MM/DD/YYYY */
  dateOfBirth?: string;
  /** With its dashes. */
  ssnOrItin?: string;
};

type Correction = CorrectedDetails & {
  application?: OnboardingApplication;
  acceptedTCs: AcceptedDocument[];
};

/** Gives a function that sends a corrected detail, submits the application again, and ends once it has moved on. */
export function useVerifyPIIAndResubmit() {
  const [sendDetails] = useSubmitAdditionalPiiStepupMutation();
  const send = useSendApplication();
  const awaitApplication = useAwaitApplication(PATIENT);

  return async ({ application, acceptedTCs, ...details }: Correction) => {
    const { ids } = applicantOf(application);
    await sendDetails({ ...ids, verify_pii: toVerifyPii(details) }).unwrap();
    await send(application, acceptedTCs).catch((error: unknown) => {
      if (error instanceof ApplicationInDoubtError) throw error;
      throw new APIError({ message: 'Submit application mutation failed' });
    });
    const lastStepUp = application?.step_up_data?.pii_fields?.[0];
    const isLongPending = makeLongPendingCheck();
    let wasTaken = false;
    return awaitApplication(ids.application_id, (current) => {
      if (isUndecided(current.status) && !isLongPending(current)) {
        wasTaken = true;
        return false;
      }
      // The same detail may be asked for again.
      return (
        wasTaken || isApplicationStatusUpdatedAfterPIIUpdate({ application: current, lastStepUp })
      );
    });
  };
}

/** A name is corrected as a whole. */
export function toVerifyPii({ firstName, lastName, dateOfBirth, ssnOrItin }: CorrectedDetails) {
  const first_name = firstName?.trim();
  const last_name = lastName?.trim();
  return {
    ...(first_name && last_name && { first_name, last_name }),
    ...(dateOfBirth && { dob: formatDisplayDateForApplication(dateOfBirth) }),
    ...(ssnOrItin && { tin: formatDisplaySsnOrItinForApplication(ssnOrItin) }),
  };
}
