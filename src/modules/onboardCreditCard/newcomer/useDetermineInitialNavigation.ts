import { useUpdateProfileUserOnboardingNameMutation } from '@/core/profile/profileMutations';
import { getSession } from '@/core/session/getSession';
import { useLazySelector } from '@/core/store/hooks';
import { selectCreditCardApplication } from '@/domain/creditCard/application/applicationSelectors';
import { decisionOf } from '@/domain/creditCard/application/decisionRoutes';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import type { CreditCardOnboardingRoutes } from '../routes';

type Page = {
  [Name in keyof CreditCardOnboardingRoutes]: {
    name: Name;
    params: CreditCardOnboardingRoutes[Name];
  };
}[keyof CreditCardOnboardingRoutes];

/** Gives a function that tells where somebody goes on who has said who they are. */
export function useDetermineInitialNavigation() {
  const getProfile = useLazyGetProfileUser();
  const getApplication = useLazySelector(selectCreditCardApplication);

  return async (firstName?: string, lastName?: string): Promise<Page> => {
    const session = await getSession();
    // Nobody's profile can be read without one.
    if (!session) return { name: 'CreditCardOnboardingInterstitialScreen', params: undefined };
    const application = getApplication();
    // One that was begun before may have got further.
    if (application && application.state !== 'STARTED') {
      const { page } = decisionOf(application);
      return { name: `CreditCardOnboarding${page}Screen`, params: undefined };
    }
    const { pii_update_status } = await getProfile();
    if (pii_update_status === 'RESTRICTED') {
      return { name: 'CreditCardOnboardingVerifySSNScreen', params: undefined };
    }
    return {
      name: 'CreditCardOrganicOnboardingProfileInformationNonKycScreen',
      params: { showName: Boolean(session.passcodeUserEmail) || !(firstName && lastName) },
    };
  };
}

/** Gives a function that saves the name of someone new. A customer's stays as it is. */
export function useSaveNameIfNeeded() {
  const getProfile = useLazyGetProfileUser();
  const [updateName] = useUpdateProfileUserOnboardingNameMutation();

  return async (firstName: string, lastName: string) => {
    const { pii_update_status } = await getProfile();
    const session = await getSession();
    const isNew = pii_update_status !== 'RESTRICTED' && !session?.passcodeUserEmail;
    if (isNew && firstName && lastName) await updateName({ firstName, lastName }).unwrap();
  };
}
