/*
 * Watches where the wrapped element is while its screen has focus and the tour shows or awaits it,
 * and hands that place and the popover's content to the engine from PopoverContext. The engine
 * tells by popoverId whether this popover is active. If the element can't be pointed at, or its
 * screen is left, the tour is told to end.
 */
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, StyleSheet, useWindowDimensions } from 'react-native';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { useIsScreenFocused } from '../../hooks/useIsScreenFocused';
import { useAnimationType } from '../../overlay/overlayMotion';
import { PopoverContext } from './PopoverProvider';
import type { Measurements, PopoverContent, PopoverPosition } from './popoverTypes';
import { useWatchedPlace } from './useWatchedPlace';

export interface PopoverProps extends PopoverContent {
  /** What tours call it by. */
  popoverId: string;
  productType?: string;
  defaultPopoverPosition?: PopoverPosition;
  testID?: string;
  /** The element to point at. */
  children: ReactNode;
}

/** An element that a tour can point at. */
export function Popover(props: PopoverProps) {
  const {
    popoverId,
    productType,
    defaultPopoverPosition = 'below',
    testID,
    children,
    contentAlignment = 'top',
    header,
    headerAccessibilityLabelPrologue,
    onChildPress,
    onPressLink,
  } = props;
  const engine = useContext(PopoverContext);
  const element = useRef<HostInstance>(null);
  const window = useWindowDimensions();
  const isFocused = useIsScreenFocused();
  const fade = useAnimationType('FADE');
  const isActive = engine.isActive(popoverId);

  // An awaited element that is out of view ends nothing, while an active one does. Without a place
  // the tour ends in both cases.
  useWatchedPlace(element, isFocused && (isActive || engine.willBeActive(popoverId)), (place) => {
    if (!place) engine.exitTour();
    else if (isInView(place, window)) {
      engine.calculateAndShowPopover(
        { childMeasurements: place, defaultPopoverPosition, productType },
        { contentAlignment, header, headerAccessibilityLabelPrologue, onChildPress, onPressLink },
      );
    } else if (isActive) engine.exitTour();
  });

  // Reads the latest isActive, so the effect below depends on isFocused alone. With isActive as a
  // dependency its cleanup would also run, and end the tour, whenever the tour moves on to another
  // popover.
  const leave = useEffectEvent(() => {
    if (isActive) engine.exitTour();
  });
  useEffect(() => {
    if (isFocused) return () => leave();
  }, [isFocused]);

  return (
    <Box testID={`${testID}-wrapper`}>
      <Box ref={element} collapsable={false}>
        {engine.popoverModalActive ? (
          <AnimatedBox
            entering={fade.in}
            disabledExiting
            style={StyleSheet.absoluteFill}
            zIndex={-1}
            backgroundColor={isActive ? 'translucentOverlay' : 'translucent'}
          />
        ) : null}
        {children}
      </Box>
    </Box>
  );
}

/** An element at the page's very top hasn't been laid out yet. */
function isInView(
  { x, y, width, height }: Measurements,
  window: { width: number; height: number },
) {
  // Only the centre must be inside: in a window 400 wide, an element 40 wide counts at x 370
  // (centre 390) but not at 385 (centre 405).
  const centerX = x + width / 2;
  const centerY = y + height / 2;
  return y !== 0 && centerX > 0 && centerX < window.width && centerY > 0 && centerY < window.height;
}
