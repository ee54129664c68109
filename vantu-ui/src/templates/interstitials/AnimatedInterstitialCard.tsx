import type { ReactNode } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { useReducedMotion } from '../../motion/useReducedMotion';
import type { ProductName } from '../../theme/productNames';
import type { SpacingKey } from '../../theme/spacing';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { GradientOfferCard } from './GradientOfferCard';

/** Below each card of an animated interstitial. */
export const CARD_MARGIN_BOTTOM: SpacingKey = 'l';

interface CardTexts {
  eyebrow?: string;
  title: string;
  description?: string;
  testID: string;
}

interface CardWithHeader extends CardTexts {
  type: 'header';
  /** A large word or figure above the title. */
  header?: string;
}

interface CardWithIcon extends CardTexts {
  type: 'icon';
  icon: ReactNode;
}

export type AnimatedInterstitialCardData = CardWithHeader | CardWithIcon;

interface AnimatedInterstitialCardProps {
  index: number;
  card: AnimatedInterstitialCardData;
  swipeProgress: Animated.AnimatedInterpolation<number>;
  cardSizes: readonly number[];
  product?: ProductName;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function AnimatedInterstitialCard(props: AnimatedInterstitialCardProps) {
  const { card, product, onLayout } = props;
  const style = useCardAnimatedStyles(props);
  const isKnown =
    isAnimatedInterstitialCardWithHeader(card) || isAnimatedInterstitialCardWithIcon(card);
  return (
    <Animated.View style={style} onLayout={onLayout}>
      {isKnown ? <GradientOfferCard {...card} product={product} /> : null}
    </Animated.View>
  );
}

const isAnimatedInterstitialCardWithHeader = (
  card: AnimatedInterstitialCardData,
): card is CardWithHeader => card.type === 'header';

const isAnimatedInterstitialCardWithIcon = (
  card: AnimatedInterstitialCardData,
): card is CardWithIcon => card.type === 'icon';

/** How much of a card has to be in sight before it stands still. */
const ARRIVAL_SHARE = 0.7;

interface CardAnimation {
  index: number;
  /** The heights of all cards, as far as they are known. */
  cardSizes: readonly number[];
  /** How far into the stack of cards the view reaches down. */
  swipeProgress: Animated.AnimatedInterpolation<number>;
}

/** A card rises and grows into its place while it comes into sight. */
function useCardAnimatedStyles({ index, cardSizes, swipeProgress }: CardAnimation) {
  const { spacing } = useDesignTheme();
  const isStill = useReducedMotion();
  const size = cardSizes[index];
  if (isStill || !size) return undefined;
  const start = cardSizes
    .slice(0, index)
    .reduce((sum, height) => sum + height + spacing[CARD_MARGIN_BOTTOM], 0);
  const move = (from: number, to: number) =>
    swipeProgress.interpolate({
      inputRange: [start, start + size * ARRIVAL_SHARE],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  return {
    opacity: move(0.2, 1),
    transform: [{ translateY: move(40, 0) }, { scale: move(0.88, 1) }],
  };
}
