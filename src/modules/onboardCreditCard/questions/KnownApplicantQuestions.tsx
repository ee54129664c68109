/*
 * Connects two question pages to the applicant's profile and to the calls that save their answers.
 * Both pages wait for the profile, hand it to a template that collects the answers, and pass these
 * to a save call together with the profile. The contact page then reports to its caller through
 * onSaved, while the address page turns the outcome of saving into a decision and shows it on the
 * given stack.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplicationFlow } from '@/domain/creditCard/application/applicationSelectors';
import { decisionAfter } from '@/domain/creditCard/application/decisionRoutes';
import {
  useCreditCardUpdatePersonalInfoKyc,
  useCreditCardUpdateProfileInfoKyc,
} from '@/domain/creditCard/application/useSaveAnswers';
import { type StackName, useShowDecision } from '../stack/useShowDecision';
import { CreditCardOnboardingPersonalInformationKycTemplate } from './forms/PersonalInformationKyc';
import { CreditCardOnboardingProfileInformationKycTemplate } from './forms/ProfileInformationKyc';
import { useApplicantProfile, useDecisionLoader } from './questionHooks';

interface ContactProps {
  onSaved: () => void;
  testID: string;
}

/** Asks somebody whose identity is on file for income and email. */
export function KnownApplicantContact({ onSaved, testID }: ContactProps) {
  const { profile, isLoading } = useApplicantProfile();
  const save = useCreditCardUpdatePersonalInfoKyc();
  // The form reads its default values when it first mounts, so mounting it before the profile is
  // there would leave known answers blank.
  if (isLoading) return null;
  return (
    <CreditCardOnboardingPersonalInformationKycTemplate
      user={profile ?? {}}
      onContinue={async (answers) => {
        // A save that rejects skips onSaved, so the flow doesn't move on without saved answers.
        await save(answers, profile);
        onSaved();
      }}
      testID={testID}
    />
  );
}

interface AddressProps {
  stack: StackName;
  testID: string;
}

/** Asks them where the card goes, and then for the decision. */
export function KnownApplicantAddress({ stack, testID }: AddressProps) {
  const { profile, isLoading } = useApplicantProfile();
  const [save, { isLoading: isDeciding }] = useCreditCardUpdateProfileInfoKyc();
  const showDecision = useShowDecision(stack);
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  // Stays above the early return, since hooks must run in the same order on every render.
  useDecisionLoader(isDeciding);
  if (isLoading) return null;
  return (
    <CreditCardOnboardingProfileInformationKycTemplate
      user={profile ?? {}}
      flow={flow}
      onContinue={async (answers) =>
        showDecision(await decisionAfter(() => save(answers, profile)))
      }
      testID={testID}
    />
  );
}
