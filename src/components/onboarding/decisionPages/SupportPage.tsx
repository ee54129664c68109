/*
 * Puts a title, a subtitle and a single button into a Confirmation with the support icon. It holds
 * no state and decides nothing about where the button leads, so callers pass finished texts and
 * the handler.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';

export interface SupportPageProps {
  title: string;
  subtitle: string;
  buttonText: string;
  onPress: () => void;
  /**
   * Goes to the page and also picks the button's colour; without it the button gets no colour from
   * here.
   */
  product?: ProductName;
  analytics: AnalyticsPair;
  testID: string;
  buttonTestID: string;
}

/** Tells an applicant what happens outside the app before their application is decided. */
export const SupportPage = (props: SupportPageProps) => (
  <Confirmation
    icon="AccountSupport"
    product={props.product}
    title={props.title}
    subtitle={props.subtitle}
    footer={
      <Button
        color={props.product && getProductButtonColor(props.product)}
        analytics={props.analytics}
        onPress={props.onPress}
        testID={props.buttonTestID}
      >
        {props.buttonText}
      </Button>
    }
    testID={props.testID}
  />
);
