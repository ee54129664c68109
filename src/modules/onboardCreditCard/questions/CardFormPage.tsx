import type { ReactNode } from 'react';
import { FormPage } from '@/components/onboarding/FormPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  title: string;
  subtitle?: string;
  buttonText?: string;
  isReady: boolean;
  isBusy: boolean;
  onSubmit: () => void;
  children: ReactNode;
  analytics: string;
  /** Names the page; its button's id ends in "-button". */
  testID: string;
}

/** One page of questions on the way to the card. */
export const CardFormPage = ({ analytics, testID, ...props }: Props) => (
  <FormPage
    {...props}
    buttonText={props.buttonText ?? templateTs1('continue')}
    buttonAnalytics={[analytics]}
    buttonTestID={`${testID}-button`}
    product="CreditCard"
    backgroundColor="backgroundSecondary"
    testID={`${testID}-screen`}
  />
);
