import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { InterstitialIllustration } from 'vantu-ui/templates/interstitials/InterstitialIllustration';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';

interface Props {
  picture: ImageSourcePropType;
  title: string;
  text: string;
  buttons: ReactNode;
  testID: string;
}

const PICTURE_SHARE = 0.3;

/** A page that says what the card does, before it is ordered and after. */
export function BuilderCardPage({ picture, title, text, buttons, testID }: Props) {
  const height = useThemedWindowDimensions().height * PICTURE_SHARE;
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        <InterstitialIllustration
          imageSource={picture}
          imageHeight={height}
          containerHeight={height}
        />
      }
      Header={<Headline size="large" title={title} subtitle={text} testID={testID} />}
      Footer={<ButtonsContainer>{buttons}</ButtonsContainer>}
      testID={testID}
    />
  );
}
