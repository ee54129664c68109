import { useState } from 'react';
import { formatDisplayDateForApplication } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatDisplaySsnOrItinForApplication } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectIsApplicationFieldEditable } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { useUpdatePersonIdentity } from '@/domain/onboarding/answers/useUpdatePersonIdentity';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useNextStep } from '../useNextStep';

const logger = baseLogger.extend('Identity Screen');

export type IdentityForm = { dateOfBirth: string; ssnOrItin: string };

/** Saves who the applicant is and goes on. A tax id that is refused for its format is told at its field. */
export function useIdentityStep(step: { editMode: boolean; isSsnOptional: boolean }) {
  const { editMode, isSsnOptional } = step;
  const { startTimeTracking } = useTimeTracker();
  const getApplicant = useApplicant();
  const updateIdentity = useUpdatePersonIdentity();
  const openNextStep = useNextStep({ currPage: 'IdentityScreen', editMode });
  const isDobEditable = useAppSelector(selectIsApplicationFieldEditable('dob'));
  const isSsnEditable = useAppSelector(selectIsApplicationFieldEditable('ssn'));
  const [isSsnRefused, setIsSsnRefused] = useState(false);

  const [submit, isSaving] = useStepTask(async ({ dateOfBirth, ssnOrItin }: IdentityForm) => {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    setIsSsnRefused(false);
    // What may no longer be changed is no reason to stay here.
    if (!isDobEditable && !isSsnEditable) return openNextStep({ isSsnOptional });
    try {
      const application = await updateIdentity({
        ...getApplicant(),
        dateOfBirth: formatDisplayDateForApplication(dateOfBirth),
        ssnOrItin: formatDisplaySsnOrItinForApplication(ssnOrItin) || undefined,
      });
      openNextStep({ application, isSsnOptional });
    } catch (error) {
      const reply = JSON.stringify(error);
      if (!reply.includes('INVALID_SSN_OR_ITIN_FORMAT')) {
        logger.error('Update person identity failed ', { error });
        throw error;
      }
      logger.error(`Update ssn command failed with validation ${reply}`);
      setIsSsnRefused(true);
    }
  });

  return {
    submit,
    isSaving,
    isDobEditable: isDobEditable && !isSaving,
    isSsnEditable: isSsnEditable && !isSaving,
    isSsnRefused,
    forgetRefusal: () => setIsSsnRefused(false),
  };
}
