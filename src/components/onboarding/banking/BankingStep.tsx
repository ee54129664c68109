import type { ReactNode } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useHoldPage } from '@/core/loader/useHoldPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OnboardingPage } from '../OnboardingPage';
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

interface Props extends BankingStepProps {
  title: string;
  subtitle?: string;
  buttonText?: string;
  isReady: boolean;
  /** Something else that the page needs isn't there yet, such as the terms. */
  isWaiting?: boolean;
  isBusy: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** One page of questions, with the way on at its foot. */
export function BankingStep(props: Props) {
  const { title, subtitle, children, withBanner = true, testID } = props;
  const { isReady, isWaiting = false, isBusy } = props;
  useHoldPage(isBusy);
  return (
    <OnboardingPage
      title={title}
      subtitle={subtitle}
      withProgressBar={false}
      withBanner={false}
      banner={withBanner ? <BankingDealBanner testID={`${testID}-deal-banner`} /> : null}
      backgroundColor="backgroundSecondary"
      footer={
        <Button
          color="productCash"
          disabled={!isReady}
          loading={isBusy || (isReady && isWaiting)}
          analytics={[props.analyticsKey]}
          onPress={props.onSubmit}
          testID={`${testID}-submit-button`}
        >
          {props.buttonText ?? templateTs1('next')}
        </Button>
      }
      testID={`${testID}-screen`}
    >
      {children}
    </OnboardingPage>
  );
}
