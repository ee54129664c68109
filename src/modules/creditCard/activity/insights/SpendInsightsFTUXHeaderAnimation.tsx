/*
 * Plays an artwork once while what stands in its middle changes by a timetable: a card first, then
 * four categories in turn, then the card again. A hook runs the timers and gives the category that
 * is due, and the component draws it over the artwork. With reduced motion the hook sets no
 * timers, and the card stays in the middle from the first render on.
 */
import { useEffect, useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import { getCreditCardTransactionCategoryIconProps } from '../transactionIcons';

const ARTWORK = require('../../../../../assets/images/spendingInsights/spending.json');

const IMAGE_WIDTH = 506;
const IMAGE_HEIGHT = 425;
const IMAGE_SCALE = 0.6;
/**
 * Comes to 303.6 by 255. The box around the artwork has the same size, so the middle of one is the
 * middle of the other.
 */
const IMAGE_SIZE = { width: IMAGE_WIDTH * IMAGE_SCALE, height: IMAGE_HEIGHT * IMAGE_SCALE };
/** In a lower window it leaves the words their room. */
const MOST_HEIGHT = 425;

/** In milliseconds. */
const ANIMATION_DURATION = 600;
/**
 * Runs from the same moment as the steps and so takes its time from the first of them: the card is
 * first seen for 3600 milliseconds, not 4000.
 */
const INITIAL_ANIMATION_DELAY = 400;

/** What the ring holds, and until how many milliseconds from the start; then it is as it was first. */
const STEPS = [
  { end: 4000, category: undefined },
  { end: 6000, category: 'Food' },
  { end: 8000, category: 'Shopping' },
  { end: 10_000, category: 'Travel' },
  { end: 12_000, category: 'Entertainment' },
];

const FADE = { opacity: 0, scale: 0.8, durationMs: ANIMATION_DURATION };

/** Shows how a ring closes from what was spent on this and that. */
export function SpendInsightsFTUXHeaderAnimation() {
  const { hasBegun, category } = useSteps();
  // The sized box stands there empty during the delay, so nothing around it moves when the artwork
  // comes. The key changes with the category, which mounts the middle anew and lets its entrance
  // play again.
  return (
    <Box
      flexGrow={1}
      maxHeight={MOST_HEIGHT}
      alignItems="center"
      justifyContent="center"
      aria-hidden
    >
      <Box {...IMAGE_SIZE} alignItems="center" justifyContent="center">
        {hasBegun ? (
          <>
            <Box position="absolute">
              <VectorAnimationView source={ARTWORK} autoPlay loop={false} style={IMAGE_SIZE} />
            </Box>
            <AnimatedBox key={category} entering={FADE} disabledExiting alignItems="center">
              <Center category={category} />
            </AnimatedBox>
          </>
        ) : null}
      </Box>
    </Box>
  );
}

function Center({ category }: { category?: string }) {
  if (!category) return <VANTUIcon name="CardCard" size="xxl" color="productCreditCardPrimary" />;
  const { name, wellColor } = getCreditCardTransactionCategoryIconProps(category);
  return (
    <>
      <VANTUIcon name={name} size="mxl" color={wellColor} />
      <Text variant="title-s-medium" marginTop="xs">
        {category}
      </Text>
    </>
  );
}

function useSteps() {
  const isStill = useReducedMotion();
  // Starts as true with reduced motion, as no timer will come to set it.
  const [hasBegun, setHasBegun] = useState(isStill);
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (isStill) return undefined;
    // The end of one entry is the start of the next, and the modulo leads the last back to the
    // first: index 4 ends at 12,000 and sets step 0, the card. The timers are all set at once, so
    // a late one doesn't push back those after it.
    const timers = STEPS.map(({ end }, index) =>
      setTimeout(() => setStep((index + 1) % STEPS.length), end),
    );
    timers.push(setTimeout(() => setHasBegun(true), INITIAL_ANIMATION_DELAY));
    // Also clears the timer for the delay, which was added to the same array, so none of them sets
    // state after unmounting.
    return () => timers.forEach(clearTimeout);
  }, [isStill]);
  return { hasBegun, category: STEPS[step]?.category };
}
