/*
 * Draws a pile of cards as absolutely placed layers whose tops are multiples of one animated
 * spacing, with an optional toggle below. The parent owns `expanded`: a press reports through
 * `onExpandTogglePress`, and it takes a changed prop to make the spacing glide and the chevron
 * turn. The same spacing gives the pile its height, so what lies below moves along with the cards.
 */
import { Animated } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { PressableCardImage } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { ANIMATION_DURATIONS } from 'vantu-ui/motion/motions';
import { useGlide } from 'vantu-ui/motion/useGlide';
import type { PressableCardImageItem } from './walletCardItem';

interface PressableCardImageAccordionProps {
  /** From the back to the front. */
  cardItems: PressableCardImageItem[];
  expanded: boolean;
  /**
   * True when left out. With false, a press on a card of a closed stack goes to the card's own
   * `onPress` instead of opening the stack.
   */
  showExpandToggleAction?: boolean;
  /**
   * Gets the state from before the press, so the owner has to negate it to get the next one.
   */
  onExpandTogglePress: (isExpanded: boolean) => void;
  /** What the toggle says while the stack is closed, and while it is spread. */
  collapsedText: string;
  expandedText: string;
  analytics: AnalyticsPair;
  testID: string;
}

/** How much of a card is seen above the next one: a share of its height, or points once closed. */
const SPREAD_SHARE = 0.195;
const CLOSED_SPACING = 10;

const MOVE = { durationMs: ANIMATION_DURATIONS.medium };

/** A stack of cards that can be spread. Each lies over the ones before it. */
export function PressableCardImageAccordion(props: PressableCardImageAccordionProps) {
  const { cardItems, expanded, showExpandToggleAction = true, testID, onExpandTogglePress } = props;
  const { width, height } = useCardDimensions();
  // This value ends up in `top` and `height`, layout properties that React Native's native
  // animation driver can't move.
  const cardSpacing = useGlide(expanded ? SPREAD_SHARE * height : CLOSED_SPACING, {
    ...MOVE,
    drivesSize: true,
  });
  // Has to stay below the hooks, which React needs in the same order on each render. With no items
  // the factor for the height would be -1.
  if (cardItems.length === 0) return null;

  const toggle = () => onExpandTogglePress(expanded);
  const isClosed = !expanded && showExpandToggleAction;
  // Absolute children give their parent no height, so it is worked out here. Three cards 200 high
  // take 2 × 39 + 200 = 278 when spread and 2 × 10 + 200 = 220 when closed.
  const stackHeight = Animated.add(
    Animated.multiply(cardSpacing, cardItems.length - 1),
    cardItems[0]?.height ?? height,
  );
  return (
    <Box alignItems="center" testID={`${testID}-container`}>
      <Animated.View style={{ width, height: stackHeight }} testID={`${testID}-accordion`}>
        {cardItems.map((item, index) => (
          <Animated.View
            key={item.testID}
            style={{ position: 'absolute', top: Animated.multiply(cardSpacing, index) }}
          >
            <PressableCardImage {...item} onPress={isClosed ? toggle : item.onPress} />
          </Animated.View>
        ))}
      </Animated.View>
      {showExpandToggleAction ? <ExpandToggle {...props} onPress={toggle} /> : null}
    </Box>
  );
}

type ExpandToggleProps = Pick<
  PressableCardImageAccordionProps,
  'analytics' | 'collapsedText' | 'expanded' | 'expandedText' | 'testID'
> & { onPress: () => void };

function ExpandToggle(props: ExpandToggleProps) {
  const { expanded, testID } = props;
  const turn = useGlide(expanded ? 1 : 0, MOVE);
  // The chevron points down while closed and makes half a turn, to point up, once spread.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  return (
    <PressableContainer
      accessibilityRole="button"
      aria-expanded={expanded}
      flexDirection="row"
      alignItems="center"
      gap="tiny"
      marginTop="xs"
      paddingVertical="xs"
      paddingHorizontal="s"
      analytics={props.analytics}
      onPress={props.onPress}
      testID={`${testID}-expand-toggle`}
    >
      <Text
        variant="title-m-medium"
        color="contentTertiary"
        testID={`${testID}-expand-toggle-text`}
      >
        {expanded ? props.expandedText : props.collapsedText}
      </Text>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <VANTUIcon
          name="GenericChevronDown"
          color="contentTertiary"
          testID={`${testID}-expand-toggle-chevron`}
        />
      </Animated.View>
    </PressableContainer>
  );
}
