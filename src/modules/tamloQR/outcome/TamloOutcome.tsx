import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { ButtonsContainer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';

interface TamloOutcomeProps {
  title: string;
  subtitle?: string;
  body?: ReactNode;
  buttons: ReactNode;
  testID: string;
}

/** The page for whatever isn't a payment. */
export const TamloOutcome = ({ title, subtitle, body, buttons, testID }: TamloOutcomeProps) => (
  <AnimatedBox flex={1}>
    <ModularInterstitial
      product="Wallet"
      Icon={<LargeIcon name="AccountSupport" testID={`${testID}-icon`} />}
      Header={
        <Headline size="small" title={title} subtitle={subtitle} testID={`${testID}-header`} />
      }
      Body={body}
      Footer={
        <ButtonsContainer>
          <Box marginHorizontal="m">{buttons}</Box>
        </ButtonsContainer>
      }
      testID={testID}
    />
  </AnimatedBox>
);
