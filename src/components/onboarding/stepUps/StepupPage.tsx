import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import {
  useGetProduct,
  useGetProductColorsByProductIntent,
} from '@/domain/onboarding/onboardingProducts';
import { OnboardingPage } from '../OnboardingPage';
import '../strings';

/** What hosts settle for every form that asks for a detail once more. */
export interface StepupFormProps<Form> {
  buttonText: string;
  initialFormState: Form;
  /** The host is busy with what was entered. */
  isLoading?: boolean;
  onSubmit: (form: Form) => unknown;
  /** Begins the test ids of all that the form shows. */
  testID: string;
}

interface Props {
  title: string;
  subtitle?: string;
  buttonText: string;
  buttonAnalytics: AnalyticsPair;
  /** All that is asked for has been entered. */
  isReady: boolean;
  isLoading?: boolean;
  onSubmit: () => void;
  children: ReactNode;
  testID: string;
}

/** Asks for one detail, which must be entered anew. */
export function StepupPage(props: Props) {
  const { title, subtitle, buttonText, buttonAnalytics, isReady, isLoading, testID } = props;
  const { buttonColor } = useGetProductColorsByProductIntent(useGetProduct().product);
  return (
    <OnboardingPage
      title={title}
      subtitle={subtitle}
      withProgressBar={false}
      withBanner={false}
      footer={
        <Button
          color={buttonColor}
          disabled={!isReady}
          loading={isLoading}
          analytics={buttonAnalytics}
          onPress={props.onSubmit}
          testID={`${testID}-submit-button`}
        >
          {buttonText}
        </Button>
      }
      testID={testID}
    >
      {props.children}
    </OnboardingPage>
  );
}
