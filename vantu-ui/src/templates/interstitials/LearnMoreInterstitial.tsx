/*
 * Fills the slots of a modular interstitial with an optional picture, a large headline, a body and
 * two stacked buttons. It keeps no state: texts and press handlers go straight from the props to
 * the parts. One testID is handed to the frame, the headline, a plain text body and both buttons
 * alike.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import {
  ButtonsContainer,
  type FooterButtonProps,
  PrimaryButton,
  TertiaryButton,
} from '../../organisms/interstitial/footer';
import { Headline } from '../../organisms/interstitial/Headline';
import { Text } from '../../organisms/interstitial/Text';
import { ModularInterstitial, type ModularInterstitialProps } from '../ModularInterstitial';
import { InterstitialIllustration } from './InterstitialIllustration';

interface LearnMoreInterstitialProps
  extends Pick<ModularInterstitialProps, 'product' | 'headerHeight' | 'backgroundColor'> {
  /**
   * Without it the header slot gets null rather than an empty illustration, so its 200 of height
   * isn't held free. With it, an image height of 180 leaves 10 above and 10 below.
   */
  imageSource?: ImageSourcePropType;
  title: string;
  subtitle?: string;
  /** What there is to know. */
  body?: ReactNode;
  primaryButtonText: string;
  onPrimaryButtonPress: FooterButtonProps['onPress'];
  learnMoreButtonText: string;
  onLearnMorePress: FooterButtonProps['onPress'];
  testID?: string;
}

/** An offer that can be taken up at once or read up on first. */
export function LearnMoreInterstitial(props: LearnMoreInterstitialProps) {
  // Only a string body is wrapped in centred text. Anything else is passed on as it is and brings
  // its own styling.
  const { imageSource, body, testID } = props;
  return (
    <ModularInterstitial
      product={props.product}
      headerHeight={props.headerHeight}
      backgroundColor={props.backgroundColor}
      HeaderIllustration={
        imageSource ? (
          <InterstitialIllustration
            containerHeight={200}
            imageHeight={180}
            imageSource={imageSource}
          />
        ) : null
      }
      Header={
        <Headline title={props.title} subtitle={props.subtitle} size="large" testID={testID} />
      }
      Body={
        typeof body === 'string' ? (
          <Text textAlign="center" testID={testID}>
            {body}
          </Text>
        ) : (
          body
        )
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={props.onPrimaryButtonPress} testID={testID}>
            {props.primaryButtonText}
          </PrimaryButton>
          <TertiaryButton onPress={props.onLearnMorePress} testID={testID}>
            {props.learnMoreButtonText}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}
