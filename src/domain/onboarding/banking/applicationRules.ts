import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
  type OnboardingPerson,
  type PiiField,
} from '@/core/onboarding/OnboardingApplication';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import {
  isAddressReadyToSubmit,
  isEmailReadyToSubmit,
  isIdentityReadyToSubmit,
  isNameReadyToSubmit,
} from '../readiness';

/** Of the application for a checking account, whichever flow collects it. */
export const logger = new EnhancedLogger({
  namespace: 'BankingOnboarding',
  teamTag: 'DOR',
}).setContext({ product_intent: PRODUCT_TYPES.VANTU_BANKING, feature_version: 'v2' });

/** Says in every line that follows whose application it is about. */
export function logWithApplication({ application_id, people }: OnboardingApplication) {
  const { person_id, user_id } = people[0] ?? {};
  logger.setContext({ meta: { application_id, person_id, user_id } });
}

export const hasRequiredNameInfo = (person?: OnboardingPerson): boolean =>
  isNameReadyToSubmit(person?.first_name, person?.last_name);

export const hasRequiredContactInfo = (person?: OnboardingPerson): boolean =>
  isEmailReadyToSubmit(person?.email) &&
  isAddressReadyToSubmit(person?.address) &&
  isAddressReadyToSubmit(person?.mailing_address);

export const hasRequiredIdentityInfo = (person?: OnboardingPerson): boolean =>
  isIdentityReadyToSubmit(person?.dob, person?.ssn);

/** A new application can be worked with as soon as it has a person; the answers come after. */
export const hasRequiredPersonData = (person?: OnboardingPerson): boolean =>
  Boolean(person?.person_id && person.user_id);

/** What the applicant may still change. What was checked once is locked, and so is all of it later. */
export function isApplicationFieldEditable(application?: OnboardingApplication) {
  const isOpen = application?.status === ApplicationStatus.Started;
  const locked = application?.people[0]?.locked_fields ?? [];
  return { ssn: isOpen && !locked.includes('ssn'), dob: isOpen && !locked.includes('dob') };
}

type Update = { application: OnboardingApplication; lastStepUp?: PiiField };

/** Whether an application has moved on from the detail that it asked for once more. */
export function isApplicationStatusUpdatedAfterPIIUpdate({ application, lastStepUp }: Update) {
  const { status, step_up_data } = application;
  if (status === ApplicationStatus.Started || status === ApplicationStatus.Submitted) return false;
  // This one names no detail.
  if (status === ApplicationStatus.FullSsnRequested) return lastStepUp !== undefined;
  return (
    status !== ApplicationStatus.VerifyPiiRequired || step_up_data?.pii_fields?.[0] !== lastStepUp
  );
}

export const logApplicationStatusAfterSubmission = ({
  status,
  application_id,
}: OnboardingApplication) =>
  logger.info('Application status after submission', { metadata: { application_id, status } });
