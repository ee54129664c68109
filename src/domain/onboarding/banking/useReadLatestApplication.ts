import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useLazyGetApplicationQuery } from '../applicationsApi';

/**
 * Gives a function that reads the application in hand anew, for whoever is about to submit it: an
 * earlier try may have arrived though its reply got lost, and then nothing in it can be changed.
 */
export function useReadLatestApplication() {
  const getKnown = useLazySelector(selectApplication);
  const [getApplication] = useLazyGetApplicationQuery();

  return async (): Promise<OnboardingApplication | undefined> => {
    const known = getKnown();
    if (!known) return undefined;
    const { application_id } = known;
    return getApplication({ application_id })
      .unwrap()
      .catch(() => known);
  };
}
