import type { ComponentProps } from 'react';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { FormPage } from '../FormPage';
import '../strings';

/** What hosts settle for every form that asks for a detail once more. */
export interface StepupFormProps<Form> {
  buttonText: string;
  initialFormState: Form;
  /** The host is busy with what was entered. */
  isBusy?: boolean;
  onSubmit: (form: Form) => unknown;
  /** Names the press on the button, in a flow that has a name of its own for it. */
  event?: string;
  /** Begins the test ids of all that the form shows. */
  testID: string;
}

/** Asks for one detail, which must be entered anew. */
export function StepupPage(props: Omit<ComponentProps<typeof FormPage>, 'buttonTestID'>) {
  const { uiProduct } = useGetProduct();
  return <FormPage product={uiProduct} buttonTestID={`${props.testID}-submit-button`} {...props} />;
}
