import { Animated, type LayoutChangeEvent } from 'react-native';
import type { ProductName } from '../../theme/productNames';
import {
  type AnimatedInterstitialCardData,
  isAnimatedInterstitialCardWithHeader,
  isAnimatedInterstitialCardWithIcon,
} from './animatedInterstitialCards';
import { GradientOfferCard } from './GradientOfferCard';
import { useCardAnimatedStyles } from './useCardAnimatedStyles';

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
