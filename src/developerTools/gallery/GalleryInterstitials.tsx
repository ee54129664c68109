/*
 * Composes full-screen interstitials by hand from ModularInterstitial and its building blocks,
 * then shows headlines and a copy header on their own. Content goes in through slots such as Icon,
 * HeaderIllustration, Header, Body, Disclaimer and Footer, and a sample fills just the slots it
 * needs. The footers come from the local Buttons component, which sends every press to one
 * handler, and that handler raises the counter printed at the top.
 */
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import {
  BulletPlatter,
  type BulletPlatterItem,
} from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
  SecondaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { InterstitialCopyHeader } from 'vantu-ui/organisms/interstitial/InterstitialCopyHeader';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { SectionTitleInterstitial } from 'vantu-ui/organisms/interstitial/SectionTitleInterstitial';
import { Text as BodyText } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

/**
 * Kept apart because two samples use it: the decline sample as its body, and the long denial as
 * part of its repeated subtitle.
 */
const APPLY_AGAIN = "We've sent the reasons to your email. You can apply again after 30 days.";
/**
 * Serves as the disclaimer of the offer and as the other half of the long denial's subtitle.
 */
const TERMS =
  'Early payment depends on when your employer sends the money. See the account agreement for the terms that apply.';

/**
 * Covers three shapes of an item: an icon given by name alone with a subtitle, an icon with its
 * own size and colours but no subtitle, and a title that is an element instead of a string, with
 * neither icon nor subtitle. The id and the testID are equal within an item and must differ
 * between items, so that a row can be told from its neighbours.
 */
const BENEFITS: BulletPlatterItem[] = [
  {
    id: 'early',
    testID: 'early',
    title: 'Paid up to two days early',
    subtitle: 'With direct deposit, from the first payday on',
    icon: { name: 'MoneyMovementDirectDeposit' },
  },
  {
    id: 'fees',
    testID: 'fees',
    title: 'No monthly fee, whatever stands on the account',
    icon: { name: 'GenericCheck', size: 'l', color: 'white', wellColor: 'productCashDark' },
  },
  { id: 'own', testID: 'own', title: <Text variant="title-s-medium">A title of its own</Text> },
];

/**
 * Holds the press counter for the five full-screen samples; the headline and copy header samples
 * below them have no handlers and leave it alone.
 */
export function GalleryInterstitials() {
  const [presses, setPresses] = useState(0);
  // Works from the latest count through the updater form, so presses in quick succession aren't
  // lost to a stale value.
  const press = () => setPresses((count) => count + 1);
  // The decline, success and offer samples put their title in the Header slot, while the step up
  // and denial samples leave that slot out and carry the title in the Body through
  // SectionTitleInterstitial. The long denial repeats its two texts four times to get a subtitle
  // of eight passages; the space at the end of the template string keeps one copy from running
  // into the next. In the offer, the three footer buttons share press, so tapping each once from 0
  // gives "Pressed: 3".
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GalleryFullScreen label="Decline">
        <ModularInterstitial
          testID="decline"
          product="Loans"
          backgroundColor="backgroundSecondary"
          headerHeight={HEADER_HEIGHT}
          Icon={<LargeIcon name="AccountSupport" alignCenter={false} testID="decline-icon" />}
          Header={
            <Headline title="We can't offer you a loan today" size="large" textAlign="left" />
          }
          Body={
            <BodyText variant="body-m-regular" color="contentTertiary">
              {APPLY_AGAIN}
            </BodyText>
          }
          Footer={<Buttons primary="Done" tertiary="Contact support" onPress={press} />}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Success">
        <ModularInterstitial
          testID="success"
          headerHeight={HEADER_HEIGHT}
          HeaderIllustration={<LargeIcon name="GenericCheckCircle" containerHeight={200} />}
          Header={
            <Headline
              size="large"
              title="Your card is on its way"
              subtitle="It arrives by Friday."
            />
          }
          Footer={<Buttons primary="Done" onPress={press} />}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Offer">
        <ModularInterstitial
          testID="offer"
          product="Cash"
          headerHeight={HEADER_HEIGHT}
          HeaderIllustration={<LargeIcon name="CardCard" containerHeight={200} />}
          Header={
            <Headline
              eyebrow="New"
              title="An account that keeps up with you"
              subtitle="Open it in two minutes"
              caption="Free for ever"
              size="large"
            />
          }
          Body={<BulletPlatter items={BENEFITS} testID="benefits" />}
          Disclaimer={<Disclaimer>{TERMS}</Disclaimer>}
          Footer={
            <Buttons
              primary="Open an account"
              secondary="Compare accounts"
              tertiary="Not now"
              onPress={press}
            />
          }
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Step up">
        <ModularInterstitial
          testID="step-up"
          product="CreditCard"
          backgroundColor="backgroundSecondary"
          headerHeight={HEADER_HEIGHT}
          Body={
            <SectionTitleInterstitial
              icon="GenericShieldLock"
              cellSize="huge"
              iconSize="xxl"
              title="Let's make sure it's you"
              subtitle="Have your driver's license or passport ready."
            />
          }
          Footer={<Buttons primary="Continue" onPress={press} />}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Denied at length">
        <ModularInterstitial
          testID="denied"
          product="Loans"
          headerHeight={HEADER_HEIGHT}
          Body={
            <SectionTitleInterstitial
              icon="AccountSupport"
              title="We can't offer you a loan today"
              subtitle={`${APPLY_AGAIN} ${TERMS} `.repeat(4)}
              testID="denied"
            />
          }
          Footer={<Buttons primary="Done" onPress={press} />}
        />
      </GalleryFullScreen>
      <GallerySample label="Headlines">
        <Headline title="Large" size="large" subtitle="Subtitle" caption="Caption" />
        <Headline title="Medium" size="medium" eyebrow="Eyebrow" />
        <Headline title="Small" size="small" eyebrow="As written" eyebrowUppercased={false} />
        <Headline title="Of a variant" titleVariant="title-l-bold" textAlign="left" />
      </GallerySample>
      <GallerySample label="Copy header">
        <Box>
          <InterstitialCopyHeader
            productName="credit builder"
            plusIcon
            productTitleSpacing="s"
            productTitleColor="productCreditBuilderPrimary"
            headerTitleColor="contentPrimary"
            headerSubtitleColor="contentSecondary"
            headerTitle="Build credit with what you spend"
            headerSubtitle="No interest, no fees"
          />
        </Box>
      </GallerySample>
    </>
  );
}

/**
 * Only the primary label is required. The labels double as switches: a button without a label
 * isn't drawn.
 */
interface ButtonsProps {
  primary: string;
  secondary?: string;
  tertiary?: string;
  /**
   * Called for whichever button is pressed, without saying which one it was.
   */
  onPress: () => void;
}

/**
 * Stacks up to three buttons in a fixed order: primary, secondary, tertiary. The choice between an
 * element and null also covers an empty label, which would otherwise end up as a bare string among
 * the children. With primary "Done" and tertiary "Contact support", for example, two buttons are
 * drawn and the secondary leaves no placeholder. Being a const, it is set only once the module has
 * loaded, which is early enough because the component above uses it while rendering.
 */
const Buttons = ({ primary, secondary, tertiary, onPress }: ButtonsProps) => (
  <ButtonsContainer>
    <PrimaryButton onPress={onPress}>{primary}</PrimaryButton>
    {secondary ? <SecondaryButton onPress={onPress}>{secondary}</SecondaryButton> : null}
    {tertiary ? <TertiaryButton onPress={onPress}>{tertiary}</TertiaryButton> : null}
  </ButtonsContainer>
);
