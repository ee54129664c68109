import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { formatApplicationDateForDisplay } from '@/core/forms/inputs/DateOfBirthControllerTextInput';
import { formatApplicationSsnOrItinForDisplay } from '@/core/forms/inputs/SsnOrItinControllerTextInput';
import {
  selectApplication,
  selectApplicationPersonTCNamesRequired,
  selectPartnerBank,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isApplicationFieldEditable } from '@/domain/onboarding/banking/applicationRules';
import { usePollForGetUserTsCs } from '@/domain/onboarding/terms';
import { OnboardingTermsAndConditions } from '../terms/OnboardingTermsAndConditions';
import { BankingIdentityStep } from './BankingIdentityStep';

type Props = Omit<
  ComponentProps<typeof BankingIdentityStep>,
  'title' | 'buttonText' | 'knownIdentity' | 'isEditable' | 'isWaiting' | 'children'
>;

/** Asks who the applicant is where that is the last question: the button accepts the terms and submits. */
export function BankingSubmissionStep(step: Props) {
  const application = useAppSelector(selectApplication);
  const partnerBank = useAppSelector(selectPartnerBank);
  const { documents, ecbsvRequired, isWaiting } = useTermsToAccept();
  const { dob = '', ssn = '' } = application?.people[0] ?? {};
  const buttonText = templateTs1('onboardingReviewSubmitButton');
  return (
    <BankingIdentityStep
      {...step}
      buttonText={buttonText}
      knownIdentity={{
        dateOfBirth: formatApplicationDateForDisplay(dob),
        ssnOrItin: formatApplicationSsnOrItinForDisplay(ssn),
      }}
      isEditable={isApplicationFieldEditable(application)}
      isWaiting={isWaiting}
    >
      <OnboardingTermsAndConditions
        termsAndConditions={documents}
        ecbsvRequired={ecbsvRequired}
        ctaText={buttonText}
        partnerBank={partnerBank}
      />
    </BankingIdentityStep>
  );
}

/** Nothing is submitted before they show, as nobody accepts them unseen. */
function useTermsToAccept() {
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  const userId = useAppSelector(selectUserId);
  const required = useAppSelector(selectApplicationPersonTCNamesRequired);
  const { termsAndConditionDocs: documents, ecbsvRequired } = usePollForGetUserTsCs({
    navigation,
    userId,
    shouldPoll: Boolean(userId),
  });
  return { documents, ecbsvRequired, isWaiting: required.length > 0 && documents.length === 0 };
}
