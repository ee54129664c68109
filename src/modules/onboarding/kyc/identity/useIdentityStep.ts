import { sendWithTaxId } from '@/components/onboarding/refusedTaxId';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectIsApplicationFieldEditable } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { useUpdatePersonIdentity } from '@/domain/onboarding/answers/useUpdatePersonIdentity';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useNextStep } from '../useNextStep';

export type IdentityForm = { dateOfBirth: string; ssnOrItin: string };

interface Step {
  editMode: boolean;
  isSsnOptional: boolean;
  /** Of the form. */
  setError: Parameters<typeof sendWithTaxId>[1];
}

/** Saves who the applicant is and goes on. */
export function useIdentityStep({ editMode, isSsnOptional, setError }: Step) {
  const { startTimeTracking } = useTimeTracker();
  const getApplicant = useApplicant();
  const updateIdentity = useUpdatePersonIdentity();
  const openNextStep = useNextStep({ currPage: 'IdentityScreen', editMode });
  const isDobEditable = useAppSelector(selectIsApplicationFieldEditable('dob'));
  const isSsnEditable = useAppSelector(selectIsApplicationFieldEditable('ssn'));

  const save = async ({ dateOfBirth, ssnOrItin }: IdentityForm) => {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    // What may no longer be changed is no reason to stay here.
    if (!isDobEditable && !isSsnEditable) return openNextStep({ isSsnOptional });
    const application = await updateIdentity({
      ...getApplicant(),
      dateOfBirth: formatDisplayDateForApplication(dateOfBirth),
      ssnOrItin: formatDisplaySsnOrItinForApplication(ssnOrItin) || undefined,
    });
    openNextStep({ application, isSsnOptional });
  };
  const [submit, isSaving] = useStepTask(
    sendWithTaxId(save, setError),
    'Update person identity failed',
  );

  const isEditable = { dob: isDobEditable && !isSaving, ssn: isSsnEditable && !isSaving };
  return { submit, isSaving, isEditable };
}
