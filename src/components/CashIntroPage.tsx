import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { InterstitialIllustration } from 'vantu-ui/templates/interstitials/InterstitialIllustration';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';

interface Props {
  picture: ImageSourcePropType;
  titleKey: string;
  subtitleKey: string;
  steps: [textKey: string, icon: IconName][];
  /** Above the steps. */
  banner?: ReactNode;
  disclaimer?: ReactNode;
  /** The ways on. */
  buttons: ReactNode;
  testID: string;
}

const PICTURE_HEIGHT = 160;

/** Tells, the first time, how a way to move money goes. */
export const CashIntroPage = ({
  steps,
  testID,
  picture,
  titleKey,
  subtitleKey,
  banner,
  disclaimer,
  buttons,
}: Props) => (
  <ModularInterstitial
    product="Cash"
    HeaderIllustration={
      <InterstitialIllustration
        containerHeight={PICTURE_HEIGHT}
        imageHeight={PICTURE_HEIGHT}
        imageSource={picture}
      />
    }
    Header={
      <Headline
        size="large"
        title={templateTs1(titleKey)}
        subtitle={templateTs1(subtitleKey)}
        testID={testID}
      />
    }
    Body={
      <>
        {banner}
        <BulletPlatter
          items={steps.map(([textKey, name]) => ({
            id: textKey,
            testID: textKey,
            title: templateTs1(textKey),
            icon: { name },
          }))}
          testID={`${testID}-steps`}
        />
      </>
    }
    Disclaimer={disclaimer}
    Footer={<ButtonsContainer>{buttons}</ButtonsContainer>}
    testID={testID}
  />
);
