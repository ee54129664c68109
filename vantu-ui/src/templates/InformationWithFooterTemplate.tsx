import type { ReactNode } from 'react';
import { ENDING, useEndingText } from '../accessibility/ending';
import { Box } from '../atoms/Box';
import { Text, type TextProps } from '../atoms/Text';
import { Button, type ButtonProps } from '../molecules/button/Button';
import { ScreenFoot } from '../organisms/toast/toastFloor';
import { useEndsWaiting } from '../overlay/useEndsWaiting';
import type { ColorKey } from '../theme/colors';
import { useDesignTheme } from '../theme/useDesignTheme';
import { ScrollLayout } from './ScrollLayout';

interface InformationFooterProps {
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

export interface InformationWithFooterTemplateProps extends InformationFooterProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  /** A picture above the title. */
  image?: ReactNode;
  content?: ReactNode;
  /** Takes the place of the button and the small print around it. */
  customFooter?: ReactNode;
  /** Keeps the footer in sight instead of at the end of the content. */
  makeFooterSticky?: boolean;
  backgroundColor?: ColorKey;
}

/** A page that tells something in its middle, with one way on. */
export function InformationWithFooterTemplate(props: InformationWithFooterTemplateProps) {
  const {
    title,
    subtitle,
    image,
    content,
    customFooter,
    makeFooterSticky,
    backgroundColor = 'backgroundPrimary',
    ...footerProps
  } = props;
  const { testID } = footerProps;
  useEndsWaiting();
  const ending = useEndingText();
  const footer = customFooter || <InformationFooter {...footerProps} />;
  return (
    <ScrollLayout
      backgroundColor={backgroundColor}
      footer={makeFooterSticky ? footer : undefined}
      testID={testID}
    >
      <Box flexGrow={1} justifyContent="space-between" paddingBottom="m">
        <Box flexGrow={1} justifyContent="center" paddingVertical="m" {...ENDING}>
          <Box alignItems="center">
            {image}
            {typeof title === 'string' ? (
              <Box marginTop="xl">
                <Text
                  accessibilityRole="header"
                  variant="title-l-bold"
                  color="contentPrimary"
                  textAlign="center"
                  testID={`${testID}-title`}
                  {...(typeof subtitle === 'string' ? ending.title : undefined)}
                >
                  {title}
                </Text>
              </Box>
            ) : (
              title
            )}
            {typeof subtitle === 'string' ? (
              <Box marginTop="s">
                <Text
                  variant="title-s-regular"
                  color="contentSecondary"
                  textAlign="center"
                  testID={`${testID}-subtitle`}
                  {...ending.text}
                >
                  {subtitle}
                </Text>
              </Box>
            ) : (
              subtitle
            )}
          </Box>
          {content}
        </Box>
        {makeFooterSticky ? null : <ScreenFoot>{footer}</ScreenFoot>}
      </Box>
    </ScrollLayout>
  );
}

/** The way on from a page of information, between its small print. */
function InformationFooter(props: InformationFooterProps) {
  const {
    footerDisclaimer,
    legalSubfooter,
    footerDisclaimerAlign = 'center',
    testID,
    hideFooterButton,
    buttonColor,
    ctaLoading,
    buttonOnPress,
    buttonText,
  } = props;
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
      {hideFooterButton ? null : (
        <Button
          variant="primary"
          color={buttonColor}
          loading={ctaLoading}
          onPress={buttonOnPress}
          analytics={['FormPrimaryActionButton', { form: testID }]}
          testID={`${testID}-button`}
        >
          {buttonText}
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
