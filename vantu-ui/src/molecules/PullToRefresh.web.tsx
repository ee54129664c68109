/*
 * Wraps the scroll view and turns a downward pull from its top into a refresh, with an indicator
 * that comes down along with the finger. `follow` keeps the finger's starting height in `start`
 * and the distance in `pull`, and `letGo` clears both. While `isRefreshing` is true the indicator
 * stays fully out and new pulls don't count.
 */
import { type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Box } from '../atoms/Box';
import { getKitString } from '../text/getKitString';
import { useProductColor } from '../theme/getProductColor';
import { useDesignTheme } from '../theme/useDesignTheme';
import { type PullToRefreshProps, useRefresh } from './useRefresh';

/** How far the finger pulls until letting go refreshes, and how far the indicator then has come. */
const FULL_PULL = 120;
/**
 * The indicator rests 40 above the top edge, so a full pull leaves it 24 below.
 */
const TRAVEL = 64;
const INDICATOR_SIZE = 40;

/** Phones pull to refresh by themselves; in the page a finger on the scroll view is followed here. */
export function PullToRefresh(props: PullToRefreshProps) {
  const { onRefresh, refreshing, product = 'Brand', children } = props;
  const { isRefreshing, refresh } = useRefresh({ onRefresh, refreshing });
  const { colors } = useDesignTheme();
  const { themeColorKey } = useProductColor({ product });
  const start = useRef<number>(undefined);
  const [pull, setPull] = useState(0);
  // Drives both opacity and travel: a pull of 60 gives 0.5 and moves the indicator by 32, and past
  // 120 it stays at 1.
  const share = isRefreshing ? 1 : Math.min(1, pull / FULL_PULL);

  const follow = ({ currentTarget, touches }: TouchEvent) => {
    const position = touches[0]?.clientY;
    if (position === undefined || isRefreshing || !isAtTop(currentTarget)) {
      start.current = undefined;
    } else {
      // Set at the first event that finds the scroll view at its top and then kept, so a finger
      // that first scrolls up to the top counts only from there.
      start.current ??= position;
    }
    setPull(start.current === undefined ? 0 : Math.max(0, (position ?? 0) - start.current));
  };
  const letGo = () => {
    start.current = undefined;
    setPull(0);
  };
  const touchHandlers = {
    onTouchStart: follow,
    onTouchMove: follow,
    onTouchCancel: letGo,
    onTouchEnd: () => {
      // `pull` keeps the value of this render, so the check below still sees the whole distance
      // after `letGo` has asked for 0.
      letGo();
      if (pull >= FULL_PULL) void refresh();
    },
  };

  return (
    <View style={{ flex: 1 }} {...(touchHandlers as object)}>
      <Box
        position="absolute"
        alignSelf="center"
        zIndex={1}
        top={-INDICATOR_SIZE}
        width={INDICATOR_SIZE}
        height={INDICATOR_SIZE}
        borderRadius={INDICATOR_SIZE / 2}
        justifyContent="center"
        backgroundColor="backgroundTertiary"
        pointerEvents="none"
        aria-hidden={!isRefreshing}
        style={{ opacity: share, transform: [{ translateY: share * TRAVEL }] }}
      >
        <ActivityIndicator
          animating={isRefreshing}
          hidesWhenStopped={false}
          color={colors[themeColorKey]}
          accessibilityLabel={getKitString('progress')}
        />
      </Box>
      {children}
    </View>
  );
}

/**
 * Expects the scroll view to be the last child, which is why the children are rendered after the
 * indicator. With no child the position counts as 0, and a negative one from overscroll is the top
 * as well.
 */
const isAtTop = (container: Element) => (container.lastElementChild?.scrollTop ?? 0) <= 0;
