import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, Platform } from 'react-native';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { Headline } from '../../organisms/interstitial/Headline';
import { ProductProvider } from '../../organisms/interstitial/ProductProvider';
import { useEndsWaiting } from '../../overlay/useEndsWaiting';
import type { ProductName } from '../../theme/productNames';
import { AnimatedArrows } from './AnimatedArrows';
import {
  AnimatedInterstitialCard,
  type AnimatedInterstitialCardData,
  CARD_MARGIN_BOTTOM,
} from './AnimatedInterstitialCard';
import { InterstitialScreen } from './InterstitialScreen';

/** A footer that takes more of the window than this scrolls with the page, or little of it would be left. */
const PINNED_SHARE = 0.3;

interface AnimatedInterstitialProps {
  cards: readonly AnimatedInterstitialCardData[];
  headline: { title: string; subtitle?: string };
  subtitle?: string;
  product?: ProductName;
  /** The picture at the top. */
  header?: ReactNode;
  footer?: ReactNode;
  testID?: string;
}

/** Welcomes to a product: a picture and a headline, and below them its benefits on cards. */
export function AnimatedInterstitial(props: AnimatedInterstitialProps) {
  const { cards, headline, subtitle, product = 'Brand', header, footer, testID } = props;
  const { height } = useThemedWindowDimensions();
  const stack = useCardStack();
  const [footerHeight, setFooterHeight] = useState(0);
  useEndsWaiting();
  const isFooterPinned = footerHeight <= height * PINNED_SHARE;
  const actions = (
    <Box
      marginHorizontal="m"
      marginBottom="m"
      onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
    >
      {footer}
    </Box>
  );
  return (
    <ProductProvider product={product}>
      <InterstitialScreen
        backgroundColor="backgroundPrimary"
        scrollHandler={stack.scrollHandler}
        onScrollViewLayout={stack.measureView}
        footer={isFooterPinned && footer ? actions : undefined}
        testID={testID}
      >
        {header}
        <Headline
          title={headline.title}
          subtitle={headline.subtitle}
          size="large"
          testID={`${testID}-headline`}
        />
        {subtitle ? (
          <Text
            variant="title-m-regular"
            color="contentSecondary"
            textAlign="center"
            marginHorizontal="xxl"
            marginBottom="m"
            testID={`${testID}-subtitle`}
          >
            {subtitle}
          </Text>
        ) : null}
        {cards.length > 0 ? (
          <Box marginVertical="s">
            <AnimatedArrows product={product} testID={`${testID}-arrows`} />
          </Box>
        ) : null}
        <Box marginHorizontal="m" onLayout={stack.measureStack}>
          {cards.map((card, index) => (
            <Box key={card.testID} marginBottom={CARD_MARGIN_BOTTOM}>
              <AnimatedInterstitialCard
                index={index}
                card={card}
                product={product}
                cardSizes={stack.cardSizes}
                swipeProgress={stack.swipeProgress}
                onLayout={stack.measureCard(index)}
              />
            </Box>
          ))}
        </Box>
        {isFooterPinned ? null : actions}
      </InterstitialScreen>
    </ProductProvider>
  );
}

/** Follows how far a stack of cards within a scrolling page has come into sight. */
function useCardStack() {
  const [scrolled] = useState(() => new Animated.Value(0));
  const [scrollHandler] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
      useNativeDriver: Platform.OS !== 'web',
    }),
  );
  const [viewHeight, setViewHeight] = useState(0);
  const [stackTop, setStackTop] = useState(0);
  const [cardSizes, setCardSizes] = useState<readonly number[]>([]);
  return {
    scrollHandler,
    cardSizes,
    swipeProgress: Animated.add(scrolled, viewHeight - stackTop),
    measureView: (event: LayoutChangeEvent) => setViewHeight(heightOf(event)),
    measureStack: (event: LayoutChangeEvent) => setStackTop(event.nativeEvent.layout.y),
    measureCard: (index: number) => (event: LayoutChangeEvent) => {
      const height = heightOf(event);
      setCardSizes((sizes) => Object.assign([...sizes], { [index]: height }));
    },
  };
}

const heightOf = (event: LayoutChangeEvent) => event.nativeEvent.layout.height;
