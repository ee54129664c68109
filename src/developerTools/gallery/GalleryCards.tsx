import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { Card, CardBox } from 'vantu-ui/molecules/cards/Card';
import { TuckUnder } from 'vantu-ui/molecules/cards/TuckUnder';
import { MarketingBulletin } from '@/components/MarketingBulletin';
import { GallerySample } from './GallerySample';

const PICTURE = {
  uri: `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 110"><circle cx="110" cy="55" r="48" fill="#47C6FF"/><circle cx="75" cy="70" r="30" fill="#AD98FF"/></svg>')}`,
};

const content = (title: string) => (
  <Box paddingVertical="s">
    <Text variant="title-s-bold">{title}</Text>
    <Text variant="body-s-regular" color="contentSecondary">
      Everything that belongs together
    </Text>
  </Box>
);

export function GalleryCards() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses((count) => count + 1);
  return (
    <>
      <Text testID="presses">{`Pressed: ${presses}`}</Text>
      <GallerySample label="Inert">
        <Card testID="elevated">{content('Elevated')}</Card>
        <Card variant="flat" borderWidth={1} borderColor="productCreditCardBorder">
          {content('Flat, with a border')}
        </Card>
        <CardBox padding="s" backgroundColor="backgroundTertiary">
          {content('Bare surface')}
        </CardBox>
      </GallerySample>
      <GallerySample label="Pressed">
        <Card testID="none" onPress={press}>
          {content('No feedback')}
        </Card>
        <Card testID="scale" onPress={press} animation="scale">
          {content('Shrinks')}
        </Card>
        <Card testID="background" onPress={press} animation="background" animationColor="gray700">
          {content('Changes colour')}
        </Card>
        <Card testID="disabled" onPress={press} disabled animation="scale">
          {content('Disabled')}
        </Card>
      </GallerySample>
      <GallerySample label="Gradient and picture">
        <Card gradient="greenDark" gradientAngle={0}>
          {content('Gradient')}
        </Card>
        <Card
          gradient="squiggleScreen"
          imageBackground={{
            source: PICTURE,
            resizeMode: 'contain',
            position: { width: 160, height: 110, align: 'right' },
          }}
          height={110}
          justifyContent="center"
        >
          {content('Picture')}
        </Card>
      </GallerySample>
      <GallerySample label="Bulletin">
        <Bulletin
          header="Some features are unavailable, and this header is long"
          subheader="We’re working on it. Your money is safe."
          icon="CardLostStolen"
          onClose={press}
          testID="bulletin-closable"
        />
        <Bulletin
          header="Your card payment is late"
          subheader="Pay now to keep using your card."
          product="CreditCard"
          buttonText="Pay now"
          onPress={press}
          testID="bulletin-button"
        />
        <MarketingBulletin
          header="Your money, together"
          subheader="Link another bank and move money for free."
          imageSource={PICTURE}
          buttonText="Link a bank"
          onPress={press}
          onClose={press}
          testID="bulletin-marketing"
        />
        <MarketingBulletin
          header="Pressed as a whole"
          product="Points"
          onPress={press}
          testID="bulletin-marketing-pressable"
        />
      </GallerySample>
      <GallerySample label="Tucked under another card">
        <TuckUnder
          header="You can still spend up to $750"
          icon="ProductPayLater"
          product="Loans"
          onPress={press}
          testID="tuck-under"
        />
        <TuckUnder
          header="Says what a press does"
          pressableText="Open"
          variant="cta"
          onPress={press}
          testID="tuck-under-cta"
        />
        <TuckUnder
          header="Only its button takes presses, and its text may need several lines"
          multilinePrimaryLabel
          height="wrap"
          pressableText="Open"
          variant="button"
          onPress={press}
          testID="tuck-under-button"
        />
      </GallerySample>
    </>
  );
}
