import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { Text } from '../../atoms/Text';
import { useReducedMotion } from '../../motion/useReducedMotion';
import type { ColorKey } from '../../theme/colors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { Wave } from './Wave';

const ANDROID_10 = 29;

/** Older phones can't draw one layer as the inverse of those below it. */
const CAN_INVERT = Platform.OS !== 'android' || Platform.Version >= ANDROID_10;

export interface BaseLoaderCanvasProps {
  width: number;
  height: number;
  color: ColorKey;
  loadingText?: string;
  finishedText?: string;
  /** The wave's level from the top. */
  verticalOffset: Animated.Value;
  loadingOpacity: Animated.Value;
  finishedOpacity: Animated.Value;
}

/**
 * A coloured wave behind a text. Drawn in the opposite colour first and then inverted together with
 * the text over it, it shows in its own colour and what it covers of the text in the opposite one.
 */
export function BaseLoaderCanvas(props: BaseLoaderCanvasProps) {
  const {
    width,
    height,
    color,
    verticalOffset,
    loadingText,
    loadingOpacity,
    finishedText,
    finishedOpacity,
  } = props;
  const { colors } = useDesignTheme();
  const wave = { width, height, verticalOffset, run: useRun(width) };
  return (
    <View style={[StyleSheet.absoluteFill, styles.canvas]}>
      <Wave {...wave} color={CAN_INVERT ? invertColor(colors[color]) : colors[color]} />
      <LoaderParagraph text={loadingText} opacity={loadingOpacity} />
      <LoaderParagraph text={finishedText} opacity={finishedOpacity} />
      {CAN_INVERT ? (
        <View style={[StyleSheet.absoluteFill, styles.inverting]} aria-hidden>
          <Wave {...wave} color="#FFFFFF" />
        </View>
      ) : null}
    </View>
  );
}

const LoaderParagraph = (props: { text?: string; opacity: Animated.Value }) => (
  <Animated.View style={[StyleSheet.absoluteFill, styles.paragraph, { opacity: props.opacity }]}>
    <Text variant="title-3x-bold-corvel" color="contentPrimary" textAlign="center">
      {props.text}
    </Text>
  </Animated.View>
);

const RUN_MS = 4000;

/** Runs the wave by one window's width, over and over. */
function useRun(width: number) {
  const [run] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const running = Animated.loop(
      Animated.timing(run, {
        toValue: -width,
        duration: RUN_MS,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    running.start();
    return () => running.stop();
  }, [run, width, isStill]);
  return run;
}

/** The opposite of a colour value: red, green and blue each counted from the other end. */
const invertColor = (color: string): string =>
  `#${[1, 3, 5]
    .map((start) => 255 - Number.parseInt(color.slice(start, start + 2), 16))
    .map((channel) => channel.toString(16).padStart(2, '0'))
    .join('')}`;

const MARGIN = 56;

const styles = StyleSheet.create({
  canvas: { isolation: 'isolate', overflow: 'hidden' },
  paragraph: { justifyContent: 'center', paddingHorizontal: MARGIN },
  inverting: { mixBlendMode: 'difference' },
});
