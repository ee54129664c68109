import type { ComponentProps } from 'react';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FormPage } from '../FormPage';
import { BankingDealBanner } from '../valueProposition';

/** What every step of the application for a checking account is told by the flow that shows it. */
export interface BankingStepProps {
  /** Names the button's event. */
  analyticsKey: string;
  /** Customers who are signed in have been won already. */
  withBanner?: boolean;
  /** Begins the test ids of all that the step shows. */
  testID: string;
}

interface Props
  extends BankingStepProps,
    Pick<
      ComponentProps<typeof FormPage>,
      'title' | 'subtitle' | 'isReady' | 'isWaiting' | 'onSubmit' | 'children'
    > {
  buttonText?: string;
  isBusy: boolean;
}

/** One page of questions, with the way on at its foot. */
export function BankingStep(props: Props) {
  const { analyticsKey, buttonText, withBanner = true, testID, ...page } = props;
  return (
    <FormPage
      {...page}
      banner={withBanner ? <BankingDealBanner testID={`${testID}-deal-banner`} /> : null}
      buttonText={buttonText ?? templateTs1('next')}
      buttonAnalytics={[analyticsKey]}
      buttonTestID={`${testID}-submit-button`}
      product="Cash"
      backgroundColor="backgroundSecondary"
      testID={`${testID}-screen`}
    />
  );
}
