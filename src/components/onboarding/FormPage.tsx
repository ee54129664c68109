import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useHoldPage } from '@/core/loader/useHoldPage';
import { OnboardingPage } from './OnboardingPage';

/** What hosts settle for every form that is a page of its own. */
export interface FormPageOptions {
  buttonText: string;
  product?: ProductName;
  /**
   * What was entered is being sent, so that nobody is led off the page. A form's own `isSubmitting` ends too early where
   * its values hang on what is being saved.
   */
  isBusy?: boolean;
  /** How far the application has come. */
  withProgressBar?: boolean;
  /** What the application is for. */
  withBanner?: boolean;
  backgroundColor?: ColorKey;
}

interface Props extends FormPageOptions {
  title: string;
  subtitle?: string;
  buttonAnalytics: AnalyticsPair;
  buttonTestID: string;
  /** What was entered can be sent. */
  isReady: boolean;
  /** Something else that the page needs isn't there yet, such as the terms. */
  isWaiting?: boolean;
  /** Takes the usual banner's place. */
  banner?: ReactNode;
  onSubmit: () => void;
  children: ReactNode;
  testID: string;
}

/** Something to fill in, and the button that goes on with it. */
export function FormPage(props: Props) {
  const {
    title,
    subtitle,
    product = 'Brand',
    children,
    testID,
    withProgressBar = false,
    withBanner = false,
    isReady,
    isWaiting = false,
    isBusy = false,
    banner,
    backgroundColor,
    buttonAnalytics,
    onSubmit,
    buttonTestID,
    buttonText,
  } = props;
  useHoldPage(isBusy);
  return (
    <OnboardingPage
      title={title}
      subtitle={subtitle}
      withProgressBar={withProgressBar}
      withBanner={withBanner}
      banner={banner}
      backgroundColor={backgroundColor}
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!isReady}
          loading={isBusy || (isReady && isWaiting)}
          analytics={buttonAnalytics}
          onPress={onSubmit}
          testID={buttonTestID}
        >
          {buttonText}
        </Button>
      }
      testID={testID}
    >
      {children}
    </OnboardingPage>
  );
}
