/*
 * Wraps one primary button in the margins that interstitials share, passing its props through by
 * name, so that a caller may spread a larger props object into it.
 */
import { Box } from '../../atoms/Box';
import { Button, type ButtonProps } from '../../molecules/button/Button';

export interface InterstitialFooterProps {
  primaryButtonText?: string;
  primaryButtonLoading?: boolean;
  onPrimaryButtonPress?: ButtonProps['onPress'];
  primaryButtonAnalytics?: ButtonProps['analytics'];
  /**
   * Has no default here; the caller brings the product's colour if one is wanted.
   */
  primaryButtonColor?: ButtonProps['color'];
  testID?: string;
}

export const InterstitialFooter = (props: InterstitialFooterProps) => (
  <Box marginHorizontal="m" marginBottom="m">
    <Button
      variant="primary"
      color={props.primaryButtonColor}
      loading={props.primaryButtonLoading}
      onPress={props.onPrimaryButtonPress}
      analytics={props.primaryButtonAnalytics}
      testID={`${props.testID}-primary-button`}
    >
      {props.primaryButtonText}
    </Button>
  </Box>
);
