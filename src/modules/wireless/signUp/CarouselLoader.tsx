import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TextVariant } from 'vantu-ui/theme/typography';

interface CarouselLoaderProps {
  texts: readonly string[];
  textVariant?: TextVariant;
  textColor?: ColorKey;
  /** How long a text takes to roll in or out, in milliseconds. */
  animationDuration?: number;
  /** From one text's arrival to the next. */
  itemDuration?: number;
  height?: number;
  testID?: string;
}

/** Texts that roll over one after the other while the customer waits. */
export function CarouselLoader(props: CarouselLoaderProps) {
  const {
    texts,
    textVariant = 'title-m-bold-corvel',
    textColor = 'contentPrimary',
    animationDuration = 300,
    itemDuration = 3000,
    height = 56,
    testID,
  } = props;
  const timeline = useTimeline(texts, itemDuration, animationDuration);
  return (
    <Box width="100%" height={height} overflow="hidden" testID={testID}>
      {texts.map((text, index) => (
        <CarouselLoaderText
          // biome-ignore lint/suspicious/noArrayIndexKey: a text is its place in the round
          key={index}
          text={text}
          textVariant={textVariant}
          textColor={textColor}
          testID={`${testID}-text-${index}`}
          place={{
            index,
            totalItems: texts.length,
            itemDuration,
            animationDuration,
            itemHeight: height,
          }}
          timeline={timeline}
        />
      ))}
    </Box>
  );
}

type CarouselPlace = {
  index: number;
  totalItems: number;
  itemDuration: number;
  animationDuration: number;
  itemHeight: number;
};

interface CarouselLoaderTextProps {
  text: string;
  textVariant: TextVariant;
  textColor: ColorKey;
  testID: string;
  place: CarouselPlace;
  timeline: SharedValue<number>;
}

function CarouselLoaderText(props: CarouselLoaderTextProps) {
  const { text, textVariant, textColor, testID, place, timeline } = props;
  const { index, totalItems, itemDuration, animationDuration, itemHeight } = place;
  const style = useAnimatedStyle(
    () =>
      carouselStyleAt(timeline.value, {
        index,
        totalItems,
        itemDuration,
        animationDuration,
        itemHeight,
      }),
    [timeline, index, totalItems, itemDuration, animationDuration, itemHeight],
  );
  return (
    <Animated.View style={[styles.line, { height: itemHeight }, style]}>
      <Text variant={textVariant} color={textColor} textAlign="center" testID={testID}>
        {text}
      </Text>
    </Animated.View>
  );
}

/** Runs through all texts again and again: a text stands still, then it and the next one roll over. */
function useTimeline(texts: readonly string[], itemDuration: number, animationDuration: number) {
  const timeline = useSharedValue(animationDuration);
  const count = texts.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other texts begin anew
  useEffect(() => {
    const steps = Array.from({ length: count }, (_, index) => (index + 1) * itemDuration).flatMap(
      (end) => [
        withTiming(end, { duration: itemDuration - animationDuration, easing: Easing.linear }),
        withTiming(end + animationDuration, {
          duration: animationDuration,
          easing: Easing.inOut(Easing.ease),
        }),
      ],
    );
    timeline.value = withRepeat(withSequence(...steps), -1);
  }, [timeline, texts, count, itemDuration, animationDuration]);
  return timeline;
}

/** How a text looks at a moment of the timeline. Worked out where it is drawn, for each frame. */
export function carouselStyleAt(time: number, place: CarouselPlace) {
  'worklet';
  const { index, totalItems, itemDuration, animationDuration, itemHeight } = place;
  // The first text comes in again while the last one leaves.
  const now = index === 0 ? time % (itemDuration * totalItems) : time;
  const arrived = index * itemDuration + animationDuration;
  const leaves = (index + 1) * itemDuration;
  const early = Math.min((now - arrived) / animationDuration, 0);
  const late = Math.max((now - leaves) / animationDuration, 0);
  /** From -1, still below, to 1, gone above; it stands still at 0. */
  const turn = early + late;
  const distance = Math.abs(turn);
  if (distance >= 1) return { opacity: 0 };
  return {
    opacity: 1 - distance,
    transform: [
      { rotateX: `${90 * turn}deg` },
      { translateY: -itemHeight * turn },
      { perspective: 400 },
      { scale: 1 - 0.2 * distance },
    ],
  };
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
