/*
 * Shows the name form, filled with the name from the application's profile if there is one, and
 * passes what is submitted to useQuestion's function as the name answer.
 */
import { useMemo } from 'react';
import { NameForm } from '@/components/onboarding/NameForm';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectPosLoanApplicationsProfile } from '@/domain/posLoan/posLoanSelectors';
import { useQuestion } from './useQuestion';
import './strings';

export function PosLoanOnboardingFirstLastNameScreen() {
  const answer = useQuestion('PosLoanOnboardingFirstLastNameScreen');
  const profile = useAppSelector(selectPosLoanApplicationsProfile);
  // A missing profile or field becomes an empty string, so the form gets two strings in either
  // case. A first name without a last name is still filled in, but allowInitialValue is then
  // false.
  const firstName = profile?.first_name?.value ?? '';
  const lastName = profile?.last_name?.value ?? '';
  return (
    <NameForm
      headerText={templateTs1('onboardingFirstLastNameTitle')}
      subheaderText={templateTs1('editNameSubtitle')}
      buttonText={templateTs1('next')}
      initialFormState={useMemo(() => ({ firstName, lastName }), [firstName, lastName])}
      allowInitialValue={firstName !== '' && lastName !== ''}
      autoCapitalize="words"
      onSubmit={(name) => answer({ name })}
      product="Loans"
      backgroundColor="backgroundSecondary"
      testID="pos-loan-onboarding-name"
    />
  );
}
