/*
 * Connects the four question forms of the in-app application to the profile, the save hooks and
 * navigation. There are two paths of two pages: the NonKyc one asks for profile information and
 * then personal information, the Kyc one the other way round. The first page of a path saves its
 * answers and opens the second; the second passes its save to decisionAfter and hands the
 * resulting decision to showDecision.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useLoader } from '@/core/loader/useLoader';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import { decisionAfter } from '@/domain/creditCard/application/decisionRoutes';
import {
  useCreditCardUpdatePersonalInfoKyc,
  useCreditCardUpdatePersonalInfoNonKyc,
  useCreditCardUpdateProfileInfoKyc,
  useCreditCardUpdateProfileInfoNonKyc,
} from '@/domain/creditCard/application/useSaveAnswers';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';
import { CreditCardOnboardingPersonalInformationTemplate } from './forms/PersonalInformation';
import { CreditCardOnboardingPersonalInformationKycTemplate } from './forms/PersonalInformationKyc';
import { CreditCardOnboardingProfileInformationKycTemplate } from './forms/ProfileInformationKyc';
import { CreditCardOnboardingProfileInformationNonKycTemplate } from './forms/ProfileInformationNonKyc';
import { knownProfileOf, useDecisionLoader } from './questionHooks';

/**
 * Ties a screen's navigation and route props to its own entry in the route table, so a misspelled
 * route name fails type checking.
 */
type Props<Name extends keyof CreditCardInAppOnboardingRoutes> = NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  Name
>;

/**
 * Gives isLoading back as well as passing it to the loader, because the screens hold back their
 * form by it.
 */
function useProfile() {
  const { data: profile, isLoading } = useGetProfileUserQuery();
  useLoader({ isLoading });
  return { profile, isLoading };
}

export function CreditCardInAppOnboardingProfileInfoNonKycScreen({
  navigation,
}: Props<'CreditCardInAppOnboardingProfileInfoNonKycScreen'>) {
  const { profile, isLoading } = useProfile();
  const save = useCreditCardUpdateProfileInfoNonKyc();
  // The form first mounts when loading has ended, so it never starts from a profile that is still
  // on its way. The hooks stand above this return because React needs the same ones on every
  // render.
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationNonKycTemplate
      user={knownProfileOf(profile)}
      showName
      onContinue={async (answers) => {
        // Navigation waits for the save; if that rejects, the applicant stays on this page and the
        // rejection goes on to the form.
        await save(answers, profile);
        navigation.navigate('CreditCardInAppOnboardingPersonalInformationNonKycScreen');
      }}
      testID="credit-card-in-app"
    />
  );
}

export function CreditCardInAppOnboardingPersonalInformationNonKycScreen() {
  // Nothing is read from the profile here, so the form shows at once and the loading state is that
  // of the save alone.
  const [save, { isLoading }] = useCreditCardUpdatePersonalInfoNonKyc();
  const showDecision = useShowDecision('CreditCardInAppOnboarding');
  useDecisionLoader(isLoading);
  return (
    <CreditCardOnboardingPersonalInformationTemplate
      flow={useAppSelector(selectCreditCardApplicationFlow)}
      showLast4={false}
      onContinue={async (answers) => showDecision(await decisionAfter(() => save(answers)))}
      testID="credit-card-in-app"
    />
  );
}

export function CreditCardInAppOnboardingPersonalInformationKycScreen({
  navigation,
}: Props<'CreditCardInAppOnboardingPersonalInformationKycScreen'>) {
  const { profile, isLoading } = useProfile();
  const save = useCreditCardUpdatePersonalInfoKyc();
  // After loading, the profile can still be undefined; the form then gets an empty object as its
  // user.
  if (isLoading) return null;
  return (
    <CreditCardOnboardingPersonalInformationKycTemplate
      user={profile ?? {}}
      onContinue={async (answers) => {
        // The loaded profile goes along with the answers, as the save takes both.
        await save(answers, profile);
        navigation.navigate('CreditCardInAppOnboardingProfileInformationKycScreen');
      }}
      testID="credit-card-in-app"
    />
  );
}

export function CreditCardInAppOnboardingProfileInformationKycScreen() {
  const { profile, isLoading } = useProfile();
  // Renamed because two loading states meet here: isLoading withholds the form, while isDeciding
  // only drives the decision loader and leaves the form mounted during the submit.
  const [save, { isLoading: isDeciding }] = useCreditCardUpdateProfileInfoKyc();
  const showDecision = useShowDecision('CreditCardInAppOnboarding');
  // Read here and not within the JSX, since a hook below the early return would be skipped while
  // the profile loads.
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  useDecisionLoader(isDeciding);
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationKycTemplate
      user={profile ?? {}}
      flow={flow}
      onContinue={async (answers) =>
        showDecision(await decisionAfter(() => save(answers, profile)))
      }
      testID="credit-card-in-app-kyc"
    />
  );
}
