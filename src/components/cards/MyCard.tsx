import type { ComponentType, ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import type { OverlayOpacityStyle } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { useGlide } from 'vantu-ui/motion/useGlide';
import type { CardArtProps } from './art/CardArtwork';
import { useToggleCardPanAnimation } from './faces/useToggleCardPanAnimation';
import { CARD_FREEZE_ANIMATION_DURATION_IN_MS } from './freeze/freezeAnimations';

type Face = (face: CardArtProps & { overlayOpacityStyle?: OverlayOpacityStyle }) => ReactNode;

interface MyCardProps {
  CardFront: Face;
  CardBack: (size: CardArtProps) => ReactNode;
  /** Lies over the back, with the card's number. It is there only while the number is shown. */
  CardBackDetails: (details: { isPanVisible: boolean }) => ReactNode;
  CardFrozen: Face;
  isCardFrozen: boolean;
  isCardPanShown: boolean;
  CardLoadingBackDetails?: ComponentType;
  isLoadingBackDetails?: boolean;
}

/** A card of the customer's own, which turns over to show its number. */
export function MyCard(props: MyCardProps) {
  const {
    CardFront,
    CardBack,
    CardBackDetails,
    CardFrozen,
    isCardFrozen,
    isCardPanShown,
    CardLoadingBackDetails,
    isLoadingBackDetails = false,
  } = props;
  const size = useCardDimensions();
  const { cardFrontAnimatedSpinStyle, cardBackAnimatedSpinStyle } =
    useToggleCardPanAnimation(isCardPanShown);
  const frost = useGlide(isCardFrozen ? 1 : 0, {
    durationMs: CARD_FREEZE_ANIMATION_DURATION_IN_MS,
  });
  return (
    <Box {...size} alignSelf="center">
      <Animated.View
        aria-hidden={isCardPanShown}
        pointerEvents={isCardPanShown ? 'none' : 'auto'}
        style={cardFrontAnimatedSpinStyle}
      >
        {isCardFrozen ? (
          <CardFrozen {...size} overlayOpacityStyle={{ opacity: frost }} />
        ) : (
          <CardFront {...size} />
        )}
      </Animated.View>
      <Animated.View
        aria-hidden={!isCardPanShown}
        pointerEvents={isCardPanShown ? 'auto' : 'none'}
        style={[StyleSheet.absoluteFill, cardBackAnimatedSpinStyle]}
      >
        <CardBack {...size} />
        {isCardPanShown ? (
          <Box style={StyleSheet.absoluteFill}>
            <CardBackDetails isPanVisible={isCardPanShown} />
          </Box>
        ) : null}
        {isLoadingBackDetails && CardLoadingBackDetails ? <CardLoadingBackDetails /> : null}
      </Animated.View>
    </Box>
  );
}
