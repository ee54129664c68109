import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { PATIENT, useAwaitApplication } from '../answers/useAwaitApplication';
import type { AcceptedDocument } from '../endpoints';
import { useSubmitAdditionalPiiStepupMutation } from '../onboardingCommandsApi';
import { APIError } from '../onboardingErrors';
import { applicantOf } from './applicantOf';
import { isApplicationStatusUpdatedAfterPIIUpdate } from './applicationRules';
import { useSendApplication } from './useSendApplication';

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
  const resubmit = useResubmitApplication();

  return async ({ application, acceptedTCs, ...details }: Correction) => {
    const { ids } = applicantOf(application);
    await sendDetails({ ...ids, verify_pii: toVerifyPii(details) }).unwrap();
    const lastStepUp = application?.step_up_data?.pii_fields?.[0];
    return resubmit({ ...ids, acceptedTCs, lastStepUp });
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

type Resubmission = {
  application_id: string;
  person_id: string;
  acceptedTCs: AcceptedDocument[];
  lastStepUp: Parameters<typeof isApplicationStatusUpdatedAfterPIIUpdate>[0]['lastStepUp'];
};

function useResubmitApplication() {
  const send = useSendApplication();
  const awaitApplication = useAwaitApplication(PATIENT);

  return async ({ acceptedTCs, lastStepUp, ...ids }: Resubmission) => {
    const hasMovedOn = (application: OnboardingApplication) =>
      isApplicationStatusUpdatedAfterPIIUpdate({ application, lastStepUp });
    await send(
      { ...ids, tcs: acceptedTCs },
      (application) =>
        application.status === ApplicationStatus.Submitted || hasMovedOn(application),
    ).catch(() => {
      throw new APIError({ message: 'Submit application mutation failed' });
    });
    return awaitApplication(ids.application_id, hasMovedOn);
  };
}
