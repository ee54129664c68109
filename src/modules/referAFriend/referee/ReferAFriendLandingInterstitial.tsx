/*
 * Provides the frame that the offer and the error pages share: a fixed header, a body from the
 * caller, and a footer with the bank disclaimer and one button. The caller decides what the button
 * says and does. Both string modules are imported for their side effect, so a page built on this
 * frame has the frame's texts registered.
 */
import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/onboarding/strings';
import './strings';

interface ReferAFriendLandingInterstitialProps {
  /**
   * Despite the capital letter, this is a rendered element and not a component to be called.
   */
  BodyComponent: ReactNode;
  /**
   * Stands above the disclaimer; the offer page puts its carousel dots here, and the error pages
   * leave it out.
   */
  TopFooterComponent?: ReactNode;
  primaryButtonText: string;
  primaryButtonAnalytics: AnalyticsPair;
  onPrimaryButtonPress: () => void;
  /**
   * One value goes to the frame, the disclaimer and the button alike.
   */
  testID: string;
}

/** The frame of every page that greets a friend: each has one button, which begins an application. */
export const ReferAFriendLandingInterstitial = (props: ReferAFriendLandingInterstitialProps) => (
  <ModularInterstitial
    product="CreditBuilder"
    withTopEdge
    Header={
      <Box height={HEADER_HEIGHT} justifyContent="center">
        <Text variant="title-s-bold" textAlign="center">
          {templateTs1('bankingReferAFriendLandingTamloHeader')}
        </Text>
      </Box>
    }
    Body={props.BodyComponent}
    Footer={
      <>
        {props.TopFooterComponent}
        <Disclaimer testID={props.testID}>{templateTs1('bankProviderEitherTerms')}</Disclaimer>
        <ButtonsContainer>
          <PrimaryButton
            onPress={props.onPrimaryButtonPress}
            analytics={props.primaryButtonAnalytics}
            testID={props.testID}
          >
            {props.primaryButtonText}
          </PrimaryButton>
        </ButtonsContainer>
      </>
    }
    testID={props.testID}
  />
);

/**
 * Hidden from screen readers, as the headline beside it carries the message. The path is a literal
 * relative to this folder, because the bundler resolves it at build time.
 */
export const ReferAFriendPicture = () => (
  <ThemedImage
    source={require('../../../../assets/images/referAFriend/ReferAFriendLanding.png')}
    height={100}
    width={200}
    alignSelf="center"
    marginTop="l"
    aria-hidden
  />
);
