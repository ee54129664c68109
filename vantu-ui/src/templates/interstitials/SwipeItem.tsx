/*
 * Lays out one carousel page: an optional title on top, then its illustration, then the copy. The
 * item type sets the default title size and the line limits, and the focus passed in by the
 * carousel starts and stops the animation. The title appears in one place only, above the picture
 * or in the copy header. The page is a single accessible group that can take keyboard focus.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { Spacer } from '../../atoms/Spacer';
import { Text, type TextProps } from '../../atoms/Text';
import {
  VectorAnimationView,
  type VectorAnimationViewProps,
} from '../../molecules/VectorAnimationView';
import { InterstitialCopyHeader } from '../../organisms/interstitial/InterstitialCopyHeader';
import type { ColorKey } from '../../theme/colors';
import { InterstitialIllustration } from './InterstitialIllustration';
import type { Drawing } from './InterstitialScreen';

/**
 * The three picture sources don't exclude each other: if several are set, they are stacked as
 * drawing, image, animation.
 */
export interface SwipeItemData {
  imageSource?: ImageSourcePropType;
  /**
   * Drawn as a square of 200 by 200.
   */
  SvgImageSource?: Drawing;
  animationSource?: VectorAnimationViewProps['source'];
  itemTitle?: string;
  itemTitleColor?: ColorKey;
  /**
   * Replaces the size that follows from the item type when the title stands below the picture.
   * Above the picture there is no such fallback.
   */
  itemTitleVariant?: TextProps['variant'];
  itemSubtitle?: string;
  itemSubtitleColor?: ColorKey;
  itemSubtitleVariant?: TextProps['variant'];
  /** Any other type than "default" has smaller and shorter texts. */
  itemType?: string;
  /**
   * Also lifts the title's line limit, which applies only in the copy header.
   */
  headerAboveImage?: boolean;
  /**
   * False removes the limit from the subtitle alone; a title in the copy header keeps its own.
   */
  truncateSubtitle?: boolean;
}

interface SwipeItemProps extends SwipeItemData {
  /**
   * Set by the carousel to its item width, so that one page fills one step of the swipe.
   */
  width: number;
  /** Its animation plays only then. */
  isFocused?: boolean;
  testID?: string;
}

/** One page of several that are swiped through. */
export function SwipeItem(props: SwipeItemProps) {
  const {
    itemTitle,
    itemTitleColor,
    itemTitleVariant,
    SvgImageSource,
    testID,
    headerAboveImage = false,
    truncateSubtitle = true,
    isFocused = false,
    itemType,
    width,
    imageSource,
    animationSource,
    itemSubtitle,
    itemSubtitleColor,
    itemSubtitleVariant,
  } = props;
  // An absent type isn't "default" either and gets the smaller title and the tighter limit.
  const isDefault = itemType === 'default';
  // Shared by title and subtitle: "default" allows 3 lines each, a type such as "m" allows 2.
  const lines = isDefault ? 3 : 2;
  // With accessible set, a screen reader takes the page as one element, so a control placed inside
  // could not be reached by itself.
  return (
    // The keyboard goes from page to page.
    <Box
      width={width}
      maxWidth="100%"
      paddingBottom="m"
      accessible
      tabIndex={0}
      role="group"
      testID={testID}
    >
      {headerAboveImage ? (
        <Text
          marginHorizontal="xxl"
          marginBottom="m"
          textAlign="center"
          color={itemTitleColor}
          variant={itemTitleVariant}
          accessibilityRole="header"
          accessibilityLabel={`${itemTitle}.`}
          testID={`${testID}-title`}
        >
          {itemTitle}
        </Text>
      ) : null}
      {SvgImageSource ? (
        <InterstitialIllustrationSvg containerHeight={200} SvgComponent={SvgImageSource} />
      ) : null}
      {imageSource ? (
        <InterstitialIllustration
          containerHeight={240}
          imageHeight={240}
          imageSource={imageSource}
        />
      ) : null}
      {animationSource ? (
        <>
          <Spacer vertical="m" />
          <InterstitialAnimatedCard
            animationSource={animationSource}
            cardHeight={272}
            play={isFocused}
            testID={`${testID}-animation`}
          />
        </>
      ) : null}
      <InterstitialCopyHeader
        marginVertical="m"
        headerTitle={headerAboveImage ? undefined : itemTitle}
        headerTitleColor={itemTitleColor}
        headerTitleNumberOfLines={lines}
        headerTitleVariant={itemTitleVariant ?? (isDefault ? 'title-l-bold' : 'title-m-bold')}
        headerSubtitle={itemSubtitle}
        headerSubtitleColor={itemSubtitleColor}
        headerSubtitleVariant={itemSubtitleVariant}
        headerSubtitleNumberOfLines={truncateSubtitle ? lines : undefined}
        testID={`${testID}-page-header`}
      />
    </Box>
  );
}

interface InterstitialIllustrationSvgProps {
  containerHeight: number;
  SvgComponent: Drawing;
}

/**
 * Stands below the component that uses it, which works because SwipeItem first runs after the
 * whole module has been evaluated.
 */
const InterstitialIllustrationSvg = (props: InterstitialIllustrationSvgProps) => (
  <Box height={props.containerHeight} justifyContent="center" alignItems="center" aria-hidden>
    <props.SvgComponent width={props.containerHeight} height={props.containerHeight} />
  </Box>
);

interface InterstitialAnimatedCardProps {
  animationSource: VectorAnimationViewProps['source'];
  /**
   * Follows the page's focus. Each change mounts the player anew, so a page swiped back to starts
   * its animation from the beginning.
   */
  play: boolean;
  cardHeight: number;
  testID?: string;
}

const InterstitialAnimatedCard = (props: InterstitialAnimatedCardProps) => (
  <Box
    height={props.cardHeight}
    justifyContent="center"
    alignItems="center"
    aria-hidden
    testID={props.testID}
  >
    <VectorAnimationView
      // The player looks at this only when it starts.
      key={String(props.play)}
      source={props.animationSource}
      autoPlay={props.play}
      loop
      style={styles.animation}
    />
  </Box>
);

/**
 * Lets the animation fill its card, whose height is fixed at 272 by the page.
 */
const styles = StyleSheet.create({ animation: { width: '100%', height: '100%' } });
