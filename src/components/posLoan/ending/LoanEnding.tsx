import type { ReactNode } from 'react';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';

interface Props {
  title: string;
  texts: string[];
  /** In place of the icon. */
  picture?: ReactNode;
  /** The buttons. */
  children?: ReactNode;
  testID: string;
}

/** Says how an application for a loan stands, above all why it ends without one, and what to do next. */
export const LoanEnding = ({ title, texts, picture, children, testID }: Props) => (
  <ModularInterstitial
    product="Loans"
    backgroundColor="backgroundSecondary"
    HeaderIllustration={picture}
    Icon={!picture && <LargeIcon name="AccountSupport" alignCenter={false} testID={testID} />}
    Header={<Headline size="medium" textAlign="left" title={title} testID={testID} />}
    Body={texts.map((text) => (
      <Text key={text} variant="body-m-regular" textAlign="left" testID={testID}>
        {text}
      </Text>
    ))}
    Footer={children && <ButtonsContainer>{children}</ButtonsContainer>}
    testID={testID}
  />
);
