import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { PressableCardImage } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { TouchBoundary } from 'vantu-ui/molecules/paymentCards/TouchBoundary';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { CreditCardArt } from '@/components/cards/art/CreditCardArt';
import { CreditCardBlueSquiggleCardBack } from '@/components/cards/art/ownCards';
import { MyCard } from '@/components/cards/MyCard';
import {
  VGSShowCardNumberLabel,
  VGSShowCvvLabel,
  VGSShowExpDateLabel,
} from '@/components/cards/reveal/cardLabels';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCardType } from '@/domain/creditCard/endpoints';
import '@/domain/wallet/strings';
import './strings';

interface CreditMyCardProps {
  cardType?: CreditCardCardType;
  isCardPanShown?: boolean;
  isCardFrozen?: boolean;
  isLoadingBackDetails?: boolean;
  nameOnCard?: string;
}

/** The customer's credit card, which turns over to show its number. */
export function CreditMyCard(props: CreditMyCardProps) {
  const {
    cardType,
    isCardPanShown = false,
    isCardFrozen = false,
    nameOnCard,
    isLoadingBackDetails,
  } = props;
  return (
    <MyCard
      CardFront={({ width, height }) => (
        <TouchBoundary>
          <CreditCardArt cardType={cardType} width={width} height={height} />
        </TouchBoundary>
      )}
      CardBack={(size) => (
        <TouchBoundary>
          <CreditCardBlueSquiggleCardBack {...size} />
        </TouchBoundary>
      )}
      CardBackDetails={() => <CardBackDetails nameOnCard={nameOnCard} />}
      CardFrozen={({ overlayOpacityStyle, ...size }) => (
        <PressableCardImage
          {...size}
          CardImageNode={() => <CreditCardArt cardType={cardType} {...size} />}
          overlay
          overlayOpacityStyle={overlayOpacityStyle}
          tag={{
            iconName: 'CardFreeze',
            label: templateTs1('tamloCardFrozenTagText'),
            reverse: true,
            testID: 'credit-card-frozen-tag',
          }}
          analytics={['BlueSquiggleCardFrozen']}
          testID="credit-card-frozen"
        />
      )}
      CardLoadingBackDetails={CardLoadingBackDetails}
      isCardFrozen={isCardFrozen}
      isCardPanShown={isCardPanShown}
      isLoadingBackDetails={isLoadingBackDetails}
    />
  );
}

const CAPTION = { variant: 'title-xs-regular', color: 'white' } as const;

/** Captions around what the card vault itself writes on the card. */
function CardBackDetails({ nameOnCard = '' }: { nameOnCard?: string }) {
  const { width, height } = useCardDimensions();
  return (
    <Box position="absolute" left={width * 0.07} right={width * 0.07} top={height * 0.42} gap="xs">
      <Text {...CAPTION} numberOfLines={1}>
        {nameOnCard.toUpperCase()}
      </Text>
      <Box height={30}>
        <VGSShowCardNumberLabel />
      </Box>
      <Box flexDirection="row" gap="xl">
        <Box width={70}>
          <Text {...CAPTION}>{templateTs1('creditCardExpDate')}</Text>
          <Box height={30}>
            <VGSShowExpDateLabel />
          </Box>
        </Box>
        <Box width={70}>
          <Text {...CAPTION}>{templateTs1('creditCardCVC')}</Text>
          <Box height={30}>
            <VGSShowCvvLabel />
          </Box>
        </Box>
      </Box>
    </Box>
  );
}

const CardLoadingBackDetails = () => (
  <Box
    style={StyleSheet.absoluteFill}
    zIndex={1000}
    borderRadius={16}
    backgroundColor="translucentBackdrop"
    alignItems="center"
    justifyContent="center"
  >
    <LoaderDots size={24} variant="productCreditCardPrimary" />
  </Box>
);
