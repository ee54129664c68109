import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { PressableCardImage } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { Tag } from 'vantu-ui/molecules/Tag';
import { GettingStarted } from '@/components/cards/art/GettingStarted';
import {
  AmericanExpressCard,
  DiscoverCard,
  MasterCardCard,
  VisaCard,
} from '@/components/cards/art/networkCards';
import {
  BlueSquiggleCardBack,
  CreditCardBlueSquiggleCardBack,
  RetailCardBack,
  RetailCardFront,
  TamloBlueSquiggleCardFront,
  TamloDarkSquiggleCardFront,
} from '@/components/cards/art/ownCards';
import { GallerySample } from './GallerySample';

const ART = {
  TamloBlueSquiggleCardFront,
  TamloDarkSquiggleCardFront,
  RetailCardFront,
  BlueSquiggleCardBack,
  RetailCardBack,
  CreditCardBlueSquiggleCardBack,
  AmericanExpressCard,
  DiscoverCard,
  MasterCardCard,
  VisaCard,
  GettingStarted,
};

export function GalleryPaymentCards() {
  const size = useCardDimensions();
  const [presses, setPresses] = useState(0);
  return (
    <>
      <GallerySample label="Pressed">
        <PressableCardImage
          CardImageNode={() => <VisaCard {...size} />}
          cardDigitsText="•••• 4242"
          cardBalanceText="$20.00"
          accessibilityLabel="Visa, 4242"
          onPress={() => setPresses((count) => count + 1)}
          testID="pressed"
        />
        <Text testID="presses">{`Pressed: ${presses}`}</Text>
      </GallerySample>
      <GallerySample label="Covered">
        <PressableCardImage
          {...size}
          CardImageNode={() => <TamloBlueSquiggleCardFront {...size} />}
          overlay
          tag={{ label: 'Frozen', iconName: 'CardFreeze', reverse: true, testID: 'frozen' }}
          testID="covered"
        />
      </GallerySample>
      <GallerySample label="Tags">
        <Tag label="New" />
        <Tag label="Ends soon" color="starlightAngular" textColor="contentPrimaryDark" />
      </GallerySample>
      {Object.entries(ART).map(([name, Art]) => (
        <GallerySample key={name} label={name}>
          <Art {...size} />
        </GallerySample>
      ))}
      <GallerySample label="Small">
        <VisaCard width={64} height={40} />
      </GallerySample>
    </>
  );
}
