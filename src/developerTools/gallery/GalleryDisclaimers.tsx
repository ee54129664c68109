import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import {
  BulletDisclaimer,
  DisclaimerBody,
  DisclaimerText,
  DisclaimerTextWithLink,
  NumberDisclaimer,
} from 'vantu-ui/molecules/disclaimers';
import { SpannableText } from 'vantu-ui/molecules/SpannableText';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import {
  InformationWithFooterTemplate,
  type InformationWithFooterTemplateProps,
} from 'vantu-ui/templates/InformationWithFooterTemplate';
import { config } from '@/core/settings/config';
import { GalleryFullScreen } from './GalleryFullScreen';
import { GallerySample } from './GallerySample';

const TERMS = config.TAMLO_POINTS_TERMS_AND_CONDITIONS;
const PARTS = [
  'Points are worth what the',
  { text: 'points terms', url: TERMS, testID: 'terms' },
  'say, and never run out while your account is open.',
];
const CONDITIONS = [
  'Early payment depends on when your employer sends the money.',
  'The first transfer from an account that is new to us may take up to three working days.',
].map((disclaimer, index) => ({ bullet: `${index + 1}.`, disclaimer }));

const INFORMATION: InformationWithFooterTemplateProps = {
  title: 'You already have an account',
  subtitle: "We've linked your new card to it, so that you see everything in one place.",
  image: (
    <CircleWell size="huge" color="primaryA">
      <VANTUIcon name="GenericCheck" size="mxl" color="backgroundPrimary" />
    </CircleWell>
  ),
  buttonText: 'Go to my account',
  footerDisclaimer: 'By going on you agree to the electronic communications agreement.',
  legalSubfooter: 'Banking services are provided by our partner bank.',
};

export function GalleryDisclaimers() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GalleryFullScreen label="Information">
        <InformationWithFooterTemplate {...INFORMATION} buttonOnPress={press} testID="info" />
      </GalleryFullScreen>
      <GalleryFullScreen label="Information with a fixed footer">
        <InformationWithFooterTemplate
          {...INFORMATION}
          buttonColor="productLoans"
          buttonOnPress={press}
          makeFooterSticky
          content={<BulletDisclaimer bulletItems={[...CONDITIONS, ...CONDITIONS, ...CONDITIONS]} />}
          testID="info"
        />
      </GalleryFullScreen>
      <GalleryFullScreen label="Confirmation">
        <Confirmation
          icon="GenericCheckCircle"
          product="Cash"
          title="Your transfer is on its way"
          subtitle="It arrives within a few minutes."
          headerHeight={HEADER_HEIGHT}
          testID="confirmation"
        />
      </GalleryFullScreen>
      <GallerySample label="Words in a sentence">
        <SpannableText
          variant="body-m-regular"
          color="contentSecondary"
          text="Read the terms and the privacy notice before you go on."
          spans={[
            { text: 'privacy notice', color: 'productCashPrimary' },
            { text: 'terms', color: 'productCashPrimary', isUnderlined: true, onPress: press },
          ]}
          testID="sentence"
        />
      </GallerySample>
      <GallerySample label="Centred">
        <DisclaimerText>
          <DisclaimerTextWithLink
            disclaimerParts={['See the ', { text: 'points terms', url: TERMS }, '.']}
            onPress={press}
          />
        </DisclaimerText>
      </GallerySample>
      <GallerySample label="With links of its own">
        <Text>
          <DisclaimerBody disclaimerParts={PARTS} linkColor="accentA" />
        </Text>
      </GallerySample>
      <GallerySample label="With bullets">
        <BulletDisclaimer marginHorizontal="none" bulletItems={CONDITIONS} />
      </GallerySample>
      <GallerySample label="With a number">
        <NumberDisclaimer legendNumber={2} disclaimerParts={PARTS} />
      </GallerySample>
    </>
  );
}
