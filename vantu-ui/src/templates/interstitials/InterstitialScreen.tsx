/*
 * Builds a full-screen page in layers: background colour, optional squiggle, gradient, optional
 * picture, and on top a safe-area column capped by the theme's size. The column holds a scroll
 * view, whose layout events feed the overflow hook, and that hook's answer goes to the pinned
 * footer. On an enlarged page the same footer moves to the end of the scrolled content instead.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { Box } from '../../atoms/Box';
import { SafeAreaBox } from '../../atoms/SafeAreaBox';
import { ThemedImage } from '../../atoms/ThemedImage';
import { useIsEnlarged } from '../../hooks/useIsEnlarged';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { GradientBox, type GradientBoxProps } from '../../molecules/GradientBox';
import { SquiggleBackground } from '../../molecules/SquiggleBackground';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { isWeb } from '../../utils/platform';
import { PinnedFooter, useOverflow } from '../PinnedFooter';

/** A picture drawn by code, to the size it is given. */
export type Drawing = ComponentType<{ width: number; height: number }>;

/**
 * The two kinds are told apart at render by whether the value is a function.
 */
type BackgroundPictureSource = ImageSourcePropType | Drawing;

/**
 * Both stops have alpha 00, so without colours of its own the page shows its background unchanged.
 */
const CLEAR = ['#FFFFFF00', '#FFFFFF00'];

export interface InterstitialScreenProps {
  backgroundColor?: ColorKey;
  backgroundImage?: BackgroundPictureSource;
  /** The gradient over the background. */
  colors?: GradientBoxProps['colors'];
  /** Room above the content, for a navigation header that lies over the page. */
  headerHeight?: number;
  withTopEdge?: boolean;
  withBottomEdge?: boolean;
  withSquiggle?: boolean;
  nestedScrollEnabled?: boolean;
  /**
   * Called at most about every 16 ms while scrolling, once per frame at 60 frames a second.
   */
  scrollHandler?: ScrollViewProps['onScroll'];
  /**
   * Runs after the overflow hook has seen the same event.
   */
  onScrollViewLayout?: (event: LayoutChangeEvent) => void;
  /** Stays in place while the content scrolls, but on an enlarged page, where that needs the room. */
  footer?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

/** The frame of full-screen offers: a background, and on it a column that scrolls above its footer. */
export function InterstitialScreen(props: InterstitialScreenProps) {
  const {
    colors = CLEAR,
    headerHeight = 0,
    withTopEdge = false,
    withBottomEdge = true,
    nestedScrollEnabled = false,
    withSquiggle = false,
    backgroundColor,
    testID,
    backgroundImage,
    onScrollViewLayout,
    scrollHandler,
    children,
  } = props;
  // The content's top padding is spacing.m plus headerHeight, so some room remains even without a
  // header.
  const { interstitials, spacing } = useDesignTheme();
  const { width } = useThemedWindowDimensions();
  const { isOverflowing, handlers } = useOverflow();
  const isEnlarged = useIsEnlarged();
  // Built once and placed in one of two spots below. Inside the scrolled content it covers
  // nothing, so overflow is reported as false on an enlarged page.
  const footer = props.footer ? (
    <PinnedFooter isOverflowing={isOverflowing && !isEnlarged}>{props.footer}</PinnedFooter>
  ) : null;
  // A new array for each render, because the lines below push into it. With the defaults it ends
  // up as left, right, bottom.
  const edges: Edge[] = ['left', 'right'];
  if (withTopEdge) edges.push('top');
  if (withBottomEdge) edges.push('bottom');
  return (
    <Box flex={1} backgroundColor={backgroundColor} testID={testID}>
      {withSquiggle ? <SquiggleBackground /> : null}
      <GradientBox colors={colors} flex={1}>
        <BackgroundPicture source={backgroundImage} />
        <Box flex={1} alignItems="center" justifyContent="center">
          <SafeAreaBox
            edges={edges}
            width={width}
            height="100%"
            maxWidth={interstitials.width}
            maxHeight={interstitials.height}
          >
            <Animated.ScrollView
              {...handlers}
              onLayout={(event: LayoutChangeEvent) => {
                // This onLayout replaces the one spread in from handlers, so the hook's own has to
                // be called by hand; without it the hook would miss the layout.
                handlers.onLayout(event);
                onScrollViewLayout?.(event);
              }}
              onScroll={scrollHandler}
              scrollEventThrottle={16}
              // Text without any control in it scrolls by the arrow keys.
              tabIndex={0}
              nestedScrollEnabled={nestedScrollEnabled}
              showsVerticalScrollIndicator={isWeb}
              style={styles.scroll}
              contentContainerStyle={{ flexGrow: 1, paddingTop: spacing.m + headerHeight }}
            >
              {children}
              {isEnlarged && footer ? <Box style={styles.end}>{footer}</Box> : null}
            </Animated.ScrollView>
            {isEnlarged ? null : footer}
          </SafeAreaBox>
        </Box>
      </GradientBox>
    </Box>
  );
}

function BackgroundPicture({ source }: { source?: BackgroundPictureSource }) {
  const { width, height } = useThemedWindowDimensions();
  // Has to stay below the hook: React needs the same hooks in each render, with or without a
  // source.
  if (!source) return null;
  // A drawing must be a plain function or class. A component wrapped in memo is an object and
  // would be taken for an image source.
  const Picture = typeof source === 'function' ? source : undefined;
  return (
    <Box style={StyleSheet.absoluteFill} alignItems="center" aria-hidden pointerEvents="none">
      {Picture ? (
        <Picture width={width} height={height} />
      ) : (
        <ThemedImage
          source={source as ImageSourcePropType}
          width="100%"
          height={height}
          resizeMode="cover"
        />
      )}
    </Box>
  );
}

/**
 * The auto margin takes up the spare height, so on a short enlarged page the footer still sits at
 * the bottom. It relies on the content container's flexGrow of 1.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 1, flexShrink: 1 },
  end: { marginTop: 'auto' },
});
