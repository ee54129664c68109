import type { ReactNode } from 'react';
import type { TextProps } from '../../atoms/Text';
import type { ButtonProps } from '../../molecules/button/Button';
import { BodyDisclaimer, DisclaimerText } from '../../molecules/disclaimers';
import { ButtonsContainer, Disclaimer, PrimaryButton } from '../../organisms/interstitial/footer';
import { Headline } from '../../organisms/interstitial/Headline';
import { ModularInterstitial, type ModularInterstitialProps } from '../ModularInterstitial';
import { FrontDoorBody, type FrontDoorBodyProps } from './FrontDoorBody';
import { InterstitialIllustration } from './InterstitialIllustration';

type FrameProps = Omit<
  ModularInterstitialProps,
  'HeaderIllustration' | 'Icon' | 'Header' | 'Body' | 'Disclaimer' | 'Footer'
>;

interface FrontDoorSimpleInterstitialProps extends FrameProps, FrontDoorBodyProps {
  title: string;
  subtitle?: string;
  caption?: string;
  topImageSource?: FrontDoorBodyProps['bottomImageSource'];
  topImageHeight?: number;
  primaryButtonText: string;
  onPrimaryButtonPress: ButtonProps['onPress'];
  primaryButtonAnalytics?: ButtonProps['analytics'];
  primaryButtonLoading?: boolean;
  primaryButtonDisabled?: boolean;
  /** Small print at the end of the page. */
  bodyDisclaimer?: ReactNode;
  bodyDisclaimerProps?: TextProps;
  /** Small print above the button. */
  footerDisclaimer?: ReactNode;
  footerDisclaimerProps?: TextProps;
  /** Small print below the button. */
  ctaDisclaimer?: ReactNode;
  ctaDisclaimerProps?: TextProps;
}

/** The way into a product: what it is, what speaks for it, and how it works. */
export function FrontDoorSimpleInterstitial(props: FrontDoorSimpleInterstitialProps) {
  const {
    title,
    subtitle,
    caption,
    topImageSource,
    topImageHeight = 240,
    bodyDisclaimer,
    bodyDisclaimerProps,
    footerDisclaimer,
    footerDisclaimerProps,
    ctaDisclaimer,
    ctaDisclaimerProps,
    testID,
    ...rest
  } = props;
  return (
    <ModularInterstitial
      {...rest}
      testID={testID}
      HeaderIllustration={
        topImageSource ? (
          <InterstitialIllustration
            containerHeight={topImageHeight}
            imageHeight={topImageHeight}
            imageSource={topImageSource}
          />
        ) : null
      }
      Header={
        <Headline
          title={title}
          subtitle={subtitle}
          caption={caption}
          size="large"
          testID={`${testID}-headline`}
        />
      }
      Body={<FrontDoorBody {...rest} testID={testID} />}
      Disclaimer={
        bodyDisclaimer ? (
          <BodyDisclaimer>
            <DisclaimerText {...bodyDisclaimerProps} testID={`${testID}-body-disclaimer`}>
              {bodyDisclaimer}
            </DisclaimerText>
          </BodyDisclaimer>
        ) : null
      }
      Footer={
        <ButtonsContainer>
          {footerDisclaimer ? (
            <Disclaimer {...footerDisclaimerProps} testID={testID}>
              {footerDisclaimer}
            </Disclaimer>
          ) : null}
          <PrimaryButton
            onPress={props.onPrimaryButtonPress}
            analytics={props.primaryButtonAnalytics}
            loading={props.primaryButtonLoading}
            disabled={props.primaryButtonDisabled}
            testID={testID}
          >
            {props.primaryButtonText}
          </PrimaryButton>
          {ctaDisclaimer ? (
            <Disclaimer
              marginTop="m"
              marginBottom="none"
              {...ctaDisclaimerProps}
              testID={`${testID}-cta`}
            >
              {ctaDisclaimer}
            </Disclaimer>
          ) : null}
        </ButtonsContainer>
      }
    />
  );
}
