import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { Text, type TextProps } from '../atoms/Text';
import { Button, type ButtonProps } from '../molecules/button/Button';
import { useDesignTheme } from '../theme/useDesignTheme';

export interface InformationFooterProps {
  buttonText?: string;
  buttonOnPress?: ButtonProps['onPress'];
  buttonColor?: ButtonProps['color'];
  ctaLoading?: boolean;
  hideFooterButton?: boolean;
  /** Stands above the button. */
  footerDisclaimer?: ReactNode;
  /** Stands below it. */
  legalSubfooter?: ReactNode;
  footerDisclaimerAlign?: TextProps['textAlign'];
  testID?: string;
}

/** The way on from a page of information, between its small print. */
export function InformationFooter(props: InformationFooterProps) {
  const { footerDisclaimer, legalSubfooter, footerDisclaimerAlign = 'center', testID } = props;
  const { interstitials } = useDesignTheme();
  const text = {
    variant: 'title-xs-regular',
    textAlign: footerDisclaimerAlign,
    paddingHorizontal: 's',
  } as const;
  return (
    <Box width="100%" maxWidth={interstitials.width} alignSelf="center">
      {footerDisclaimer ? (
        <Text {...text} color="contentSecondary" paddingBottom="m" testID={`${testID}-disclaimer`}>
          {footerDisclaimer}
        </Text>
      ) : null}
      {props.hideFooterButton ? null : (
        <Button
          variant="primary"
          color={props.buttonColor}
          loading={props.ctaLoading}
          onPress={props.buttonOnPress}
          analytics={['FormPrimaryActionButton', { form: testID }]}
          testID={`${testID}-button`}
        >
          {props.buttonText}
        </Button>
      )}
      {legalSubfooter ? (
        <Text {...text} color="contentTertiary" paddingTop="m" testID={`${testID}-legal-subfooter`}>
          {legalSubfooter}
        </Text>
      ) : null}
    </Box>
  );
}
