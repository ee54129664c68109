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
  /** How the events of its buttons begin, of a flow that has some of its own. */
  flow?: string;
  testID: string;
}

const EVENT_NAMES = { name: 'Name', dob: 'DOB', tin: 'SSN' };

/** Asks once more for one detail of a submitted application, to which there is no way back. */
export function BankingStepUp({ detail, onSubmit, flow, testID }: Props) {
  const form = {
    buttonText: templateTs1('continue'),
    backgroundColor: 'backgroundSecondary',
    onSubmit,
    event: flow && `${flow}Verify${EVENT_NAMES[detail]}SubmitButton`,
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
