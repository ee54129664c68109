import type { PiiField } from '@/core/onboarding/OnboardingApplication';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CorrectedDetails } from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import { DobStepupForm } from '../stepUps/DobStepupForm';
import { NameStepupForm } from '../stepUps/NameStepupForm';
import { TinStepupForm } from '../stepUps/TinStepupForm';

interface Props {
  /** What couldn't be confirmed. */
  detail: PiiField;
  onSubmit: (corrected: CorrectedDetails) => unknown;
  testID: string;
}

/** Asks once more for one detail of a submitted application, to which there is no way back. */
export function BankingStepUp({ detail, onSubmit, testID }: Props) {
  const form = {
    buttonText: templateTs1('continue'),
    backgroundColor: 'backgroundSecondary',
    onSubmit,
    testID,
  } as const;
  switch (detail) {
    case 'name':
      return <NameStepupForm {...form} initialFormState={{ firstName: '', lastName: '' }} />;
    case 'dob':
      return <DobStepupForm {...form} initialFormState={{ dateOfBirth: '' }} />;
    case 'tin':
      return <TinStepupForm {...form} initialFormState={{ ssnOrItin: '' }} />;
  }
}
