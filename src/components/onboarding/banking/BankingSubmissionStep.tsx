/*
 * Turns the identity step into the closing page of an application. The store's application
 * supplies the known identity and decides which fields can be edited, and the terms are shown as
 * the step's children. While the terms hook reports waiting, the identity step ignores a submit.
 */
import type { ComponentProps } from 'react';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isApplicationFieldEditable } from '@/domain/onboarding/banking/applicationRules';
import { knownIdentityOf } from '../knownIdentity';
import { OnboardingTermsAndConditions } from '../terms/OnboardingTermsAndConditions';
import { BankingIdentityStep } from './BankingIdentityStep';
import { useTermsToAccept } from './useTermsToAccept';

/**
 * The omitted props are worked out here, so a caller can't set them; the title is left to the
 * identity step's default.
 */
type Props = Omit<
  ComponentProps<typeof BankingIdentityStep>,
  'title' | 'buttonText' | 'knownIdentity' | 'isEditable' | 'isWaiting' | 'children'
>;

/** Asks who the applicant is where that is the last question: the button accepts the terms and submits. */
export function BankingSubmissionStep(step: Props) {
  const application = useAppSelector(selectApplication);
  const { terms, isWaiting } = useTermsToAccept();
  // Shared by the button and the terms, so the terms name the button by the label it really bears.
  const buttonText = templateTs1('onboardingReviewSubmitButton');
  return (
    <BankingIdentityStep
      {...step}
      buttonText={buttonText}
      knownIdentity={knownIdentityOf(application?.people[0])}
      isEditable={isApplicationFieldEditable(application)}
      isWaiting={isWaiting}
    >
      <OnboardingTermsAndConditions {...terms} ctaText={buttonText} />
    </BankingIdentityStep>
  );
}
