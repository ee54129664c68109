import type { Names } from '@/components/onboarding/NameForm';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useSavePersonEmail, useSavePersonName } from '@/domain/onboarding/answers/useSavePerson';
import {
  useUpdateProfileEmail,
  useUpdateProfileName,
} from '@/domain/onboarding/answers/useUpdateProfile';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import { useNextStep } from '../../kyc/useNextStep';

type Step = { editMode: boolean };

/*
 * Each gives what the button of a step does, and whether it is under way. An application takes the
 * answers over when it starts; one that has started is told as well.
 */

export function useNameStep({ editMode }: Step) {
  const getUserId = useLazySelector(selectUserId);
  const getApplication = useLazySelector(selectApplication);
  const updateProfile = useUpdateProfileName();
  const saveInApplication = useSavePersonName();
  const openNextStep = useNextStep({ currPage: 'FirstLastNameScreen', editMode });

  return useStepTask(async (names: Names) => {
    const profileUserOnboarding = await updateProfile({ ...names, userId: getUserId() });
    const application = getApplication() && (await saveInApplication(names));
    openNextStep({ profileUserOnboarding, application });
  });
}

export function useEmailStep({ editMode }: Step) {
  const { startTimeTracking } = useTimeTracker();
  const getUserId = useLazySelector(selectUserId);
  const getApplication = useLazySelector(selectApplication);
  const updateProfile = useUpdateProfileEmail();
  const saveInApplication = useSavePersonEmail();
  const openNextStep = useNextStep({ currPage: 'EmailScreen', editMode });

  return useStepTask(async ({ email }: { email: string }) => {
    startTimeTracking('Submit', { eventContext: 'Onboarding' });
    const profileUserOnboarding = await updateProfile({ email, userId: getUserId() });
    const application = getApplication() && (await saveInApplication(email));
    openNextStep({ profileUserOnboarding, application });
  });
}
