/*
 * Draws a button with two arrows that flip over when a tile folds or unfolds. It keeps no folded
 * state of its own: isCollapsed comes from the parent, and onPress only asks for the change. One
 * arrow gets the flag and the other its negation, so they end up pointing opposite ways.
 */
import { Animated, Easing } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useGlide } from 'vantu-ui/motion/useGlide';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface FeaturedShowcaseArrowsProps {
  /**
   * The state before the press, which is therefore what the analytics report as TileState.
   */
  isCollapsed: boolean;
  color: ColorKey;
  onPress: () => void;
  testID: string;
}

/** Folds a tile and unfolds it: two arrows that point to each other while there is something to fold. */
export function FeaturedShowcaseArrows(props: FeaturedShowcaseArrowsProps) {
  const { isCollapsed, color, onPress, testID } = props;
  return (
    <PressableContainer
      width={32}
      height={32}
      hitSlop={8}
      alignItems="center"
      justifyContent="center"
      accessibilityLabel={templateTs1('featuredTilePicture')}
      aria-expanded={!isCollapsed}
      onPress={onPress}
      analytics={[
        'FeaturedShowcaseTileArrows',
        { TileState: isCollapsed ? 'collapsed' : 'expanded' },
      ]}
      testID={`${testID}-flip-button`}
    >
      <Box gap="tiny" style={{ transform: [{ rotate: '45deg' }] }}>
        <FlipArrow isUp={isCollapsed} color={color} />
        <FlipArrow isUp={!isCollapsed} color={color} />
      </Box>
    </PressableContainer>
  );
}

/**
 * The icon points down by itself, and half a turn around the x axis makes it point up. On the way,
 * at 0.5, it stands at 90 degrees and is seen edge-on.
 */
function FlipArrow({ isUp, color }: { isUp: boolean; color: ColorKey }) {
  const turn = useGlide(isUp ? 1 : 0, { durationMs: 533, easing: Easing.inOut(Easing.ease) });
  const rotateX = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotateX }] }}>
      <VANTUIcon name="GenericDownArrow" size="s" color={color} />
    </Animated.View>
  );
}
