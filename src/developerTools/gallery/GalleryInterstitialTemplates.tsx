/*
 * Shows ready-made interstitial templates with sample content, each wrapped in a labelled
 * GalleryFullScreen. The templates hold no state here: their copy comes from literals and from the
 * arrays in interstitialSamples, and the buttons that are wired up report to one press counter.
 * That counter is printed above the samples, so a press inside a template can be checked from
 * outside it. The samples don't depend on one another, apart from sharing the counter, the icon
 * image and the header height.
 */
import { useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { AnimatedInterstitial } from 'vantu-ui/templates/interstitials/AnimatedInterstitial';
import { CellsInterstitial } from 'vantu-ui/templates/interstitials/CellsInterstitial';
import { Eyebrow } from 'vantu-ui/templates/interstitials/Eyebrow';
import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import {
  IMAGE_ANIMATION,
  IMAGE_HEIGHT,
  IMAGE_WIDTH,
  TEST_ID,
  TEXT_ANIMATION,
} from 'vantu-ui/templates/interstitials/firstUse';
import { LearnMoreInterstitial } from 'vantu-ui/templates/interstitials/LearnMoreInterstitial';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { NewProductInterstitial } from 'vantu-ui/templates/interstitials/SwipeInterstitial';
import { ThreeBeatsInterstitial } from 'vantu-ui/templates/interstitials/ThreeBeatsInterstitial';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { GalleryDrawing } from './GalleryDrawing';
import { GalleryFullScreen } from './GalleryFullScreen';
import { CARDS, PAGES, REASONS, STEPS } from './interstitialSamples';

/**
 * The bundler resolves this call while building, so the path must stay a literal and is relative
 * to this folder: three levels up is the directory that holds src. The result is an image source,
 * which the front door, three beats and learn more samples share.
 */
const icon = require('../../../assets/images/icon.png');

/**
 * Lists the samples in a fragment, so whoever renders this decides on the spacing and the
 * scrolling around them. The count belongs to this component and not to a sample, which lets it
 * add up over several templates: one press in the welcome sample and one in the cells sample read
 * "Pressed: 2". It starts again from 0 when the gallery page is mounted anew.
 */
export function GalleryInterstitialTemplates() {
  // Counts presses from whichever template they come; it doesn't record which button was hit.
  const [presses, setPresses] = useState(0);
  // The updater form takes the latest count and not the one of this render, so two presses before
  // the next render still add 2. It takes no arguments, which lets it serve as onPress,
  // onPrimaryButtonPress, onLearnMorePress and onContinue alike.
  const press = () => setPresses((count) => count + 1);
  // The first use sample takes its test ID, image size and animations from the firstUse module, so
  // it follows changes made there; it has no button and never moves the counter. In the learn more
  // sample both buttons call press, so one tap on each adds 2. The two outcome samples share the
  // test ID "outcome", and the new product sample gives "new-product" to both the template and its
  // eyebrow, so a lookup by those IDs has to allow for more than one match. The second outcome
  // sample is drawn with loading set and passes its own colours and button label.
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GalleryFullScreen label="Welcome">
        <AnimatedInterstitial
          testID="welcome"
          product="Wallet"
          headline={{ title: 'Your wallet is ready' }}
          subtitle="Pay in the shop and online, and earn points as you do."
          header={
            <Box alignItems="center">
              <GalleryDrawing width={240} height={240} />
            </Box>
          }
          cards={CARDS}
          footer={
            <Button color="productWallet" onPress={press}>
              Start using it
            </Button>
          }
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="First use">
        <ModularInterstitial
          testID={TEST_ID}
          headerHeight={HEADER_HEIGHT}
          HeaderIllustration={
            <AnimatedBox entering={IMAGE_ANIMATION} alignItems="center">
              <GalleryDrawing width={IMAGE_WIDTH} height={IMAGE_HEIGHT} />
            </AnimatedBox>
          }
          Header={
            <AnimatedBox entering={TEXT_ANIMATION}>
              <Headline size="large" title="Your wallet has moved in" subtitle="Pay from here." />
            </AnimatedBox>
          }
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="New product">
        <NewProductInterstitial
          testID="new-product"
          product="CreditBuilder"
          HeaderComponent={
            <Box alignItems="center">
              <Eyebrow text="New" color="productCreditBuilderPrimary" testID="new-product" />
            </Box>
          }
          itemsType="l"
          itemsData={PAGES}
          footerDisclaimer={<Disclaimer>Your score may also go down.</Disclaimer>}
          primaryButtonText="Start building"
          onPrimaryButtonPress={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Front door">
        <FrontDoorSimpleInterstitial
          testID="front-door"
          product="Wireless"
          headerHeight={HEADER_HEIGHT}
          topImageSource={icon}
          topImageHeight={180}
          title="A phone plan without the small print"
          subtitle="$25 a month, all taxes in it"
          caption="Cancel whenever you like"
          valuePropGroupItems={REASONS}
          bulletPlatterTitle="How it works"
          bulletPlatterItems={STEPS}
          bottomValuePropGroupItem={{
            id: 'bottom',
            title: 'Questions?',
            subtitle: 'We are there day and night.',
            icon: { name: 'AccountSupport' },
          }}
          bodyDisclaimer="Speeds may be lower when the network is busy."
          ctaDisclaimer="You pay nothing today."
          primaryButtonText="Choose a plan"
          onPrimaryButtonPress={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Three beats">
        <ThreeBeatsInterstitial
          testID="three-beats"
          backgroundColor="backgroundPrimary"
          imageSource={icon}
          headerTitle="Get paid up to two days early"
          headerSubtitle="Move your direct deposit over, and we tell you when the money is there."
          beatsData={[
            { iconName: 'GenericCheckCircle', text: 'No fees' },
            { iconName: 'GenericShieldLock', text: 'Insured up to $250,000' },
            { iconName: 'MoneyMovementDirectDeposit', text: 'Set up in two minutes' },
          ]}
          primaryButtonText="Set it up"
          onPrimaryButtonPress={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Cells">
        <CellsInterstitial
          testID="cells"
          colors={['#47C6FF', '#98DBFF']}
          headerTitle="Spend and save in one place"
          headerSubtitle="An account for every day, and one for later"
          cellsData={[
            {
              iconName: 'GenericCheck',
              iconColor: 'accentALight',
              leftColumnPrimaryLabel: 'No monthly fee',
              leftColumnSecondaryLabel: 'Whatever stands on the account',
            },
            {
              iconName: 'CardCard',
              iconColor: 'accentALight',
              leftColumnPrimaryLabel: 'A card that you can freeze at any time',
            },
          ]}
          primaryButtonText="Sign up"
          onPrimaryButtonPress={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Learn more">
        <LearnMoreInterstitial
          testID="learn-more"
          product="Invest"
          headerHeight={HEADER_HEIGHT}
          imageSource={icon}
          title="Own a piece of what you use"
          subtitle="From $1"
          body="Buy parts of shares, and let your money work while you do."
          primaryButtonText="Start investing"
          onPrimaryButtonPress={press}
          learnMoreButtonText="How it works"
          onLearnMorePress={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Outcome">
        <LowContentInterstitialTemplate
          testID="outcome"
          iconName="AccountSupport"
          title="We need a little longer"
          subtitle="We're looking at your application and write to you within two days."
          onContinue={press}
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Outcome in a product's colours">
        <LowContentInterstitialTemplate
          testID="outcome"
          iconName="GenericShieldLock"
          iconColor="productCryptoPrimary"
          circleColor="productCryptoDark"
          circleBorderColor="productCryptoPrimary"
          buttonPrimaryColor="productCrypto"
          title="Let's make sure it's you"
          subtitle="Have your driver's license or passport ready."
          primaryButtonLabel="Next"
          onContinue={press}
          loading
        />
      </GalleryFullScreen>
    </>
  );
}
