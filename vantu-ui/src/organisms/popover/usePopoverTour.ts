import { useEffect, useEffectEvent, useInsertionEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { ANIMATION_DURATIONS, motionCubicOut } from '../../motion/motions';
import { useReducedMotion } from '../../motion/useReducedMotion';
import { FIVE_SEC_IN_MS } from '../../utils/timing';
import { usePopoverMeasurements } from './placePopover';
import type { PopoverContent, PopoverInfo, TourPayload } from './popoverTypes';
import { usePopoverReducer } from './usePopoverReducer';

interface TourEnd {
  /** Leaves the page to a new screen at once. */
  skipAnimation?: boolean;
  closedByChildPressed?: boolean;
}

const nothing = () => {};

/** Leads through a tour: what its elements ask for, and what the customer may do about it. */
export function usePopoverTour({ canShow }: { canShow: boolean }) {
  const { popoverState, dispatch } = usePopoverReducer();
  const { calculatePopover } = usePopoverMeasurements();
  const { popoverScaleSize, grow, shrink } = usePopoverScale();
  const {
    tourPopovers,
    nextActivePopoverIndex: next,
    activePopoverIndex: active,
    activePopoverContent,
    isExitDialogVisible,
    isPatient,
  } = popoverState;
  const isRunning = next !== null;
  const isPending = canShow && isRunning && next !== active;

  const hidePopover = (onHidden: () => void, skipAnimation = false) =>
    shrink(() => {
      dispatch({ type: 'hide_popover' });
      onHidden();
    }, skipAnimation);

  const endTour = (choice: () => void, end: TourEnd = {}) => {
    const { skipAnimation = false, closedByChildPressed = false } = end;
    hidePopover(() => {
      dispatch({ type: 'hide_exit_dialog' });
      dispatch({ type: 'hide_modal', payload: { skipAnimation } });
      choice();
      popoverState.onCloseTour({ closedByChildPressed });
    }, skipAnimation || isExitDialogVisible);
  };

  const exitTour = () => {
    if (isRunning) endTour(nothing, { skipAnimation: true });
  };
  // A tour may begin long after its starter was rendered, and end one that it knew nothing of.
  const exitCurrentTour = useRef(exitTour);
  useInsertionEffect(() => {
    exitCurrentTour.current = exitTour;
  });

  // An element that never comes into view must not keep the tour, and whoever waits for its end.
  const giveUp = useEffectEvent(exitTour);
  useEffect(() => {
    if (!isPending || isPatient) return;
    const timer = setTimeout(() => giveUp(), FIVE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [isPending, isPatient]);

  const engine = {
    popoverModalActive: popoverState.isModalVisible,
    willBeActive: (popoverId: string) => isPending && tourPopovers[next] === popoverId,
    isActive: (popoverId: string) => active !== null && tourPopovers[active] === popoverId,
    calculateAndShowPopover: (info: PopoverInfo, content: PopoverContent) => {
      if (!isRunning) return;
      const popoverCalculations = calculatePopover(info);
      dispatch({ type: 'show_popover', payload: { info, content, popoverCalculations } });
      // A popover on screen only follows its element.
      if (!isPending) return;
      dispatch({ type: 'show_modal' });
      grow();
    },
    startTour: (tour: TourPayload) => {
      exitCurrentTour.current();
      dispatch({ type: 'start_tour', payload: tour });
    },
    exitTour,
  };

  const askToExit = () => {
    // Between two popovers there is nothing to come back to.
    if (active === null) exitTour();
    else shrink(() => dispatch({ type: 'show_exit_dialog', payload: active }), false);
  };
  const resume = () => {
    dispatch({ type: 'hide_exit_dialog' });
    grow();
  };
  const isLast = active === tourPopovers.length - 1;
  const goOn = () => {
    if (active === null) return;
    if (isLast) endTour(popoverState.onCompleteTour);
    else hidePopover(() => dispatch({ type: 'prepare_next_popover', payload: active + 1 }));
  };
  const leaveBy = (onPress: () => void, closedByChildPressed: boolean) => {
    endTour(onPress, { skipAnimation: true, closedByChildPressed });
    popoverState.onCompleteTour();
  };
  const { onPressLink, onChildPress } = activePopoverContent;
  const isShown = active !== null;

  return {
    engine,
    isRunning,
    popoverState,
    popoverScaleSize,
    isLast,
    onPressNext: goOn,
    onPressLink: onPressLink && (() => leaveBy(onPressLink, false)),
    handleOnChildPress: isShown && onChildPress ? () => leaveBy(onChildPress, true) : undefined,
    onPressClose: isExitDialogVisible ? resume : askToExit,
    onResume: resume,
    onRemindLater: () => endTour(popoverState.onRemindLater),
    onDismiss: () => endTour(popoverState.onDismissTour),
  };
}

export type PopoverTour = ReturnType<typeof usePopoverTour>;

const POPOVER_SCALE_MIN = 0;
const POPOVER_SCALE_MAX = 1;

/** The size of the card, which grows out of its arrow and goes back into it. */
function usePopoverScale() {
  const [popoverScaleSize] = useState(() => new Animated.Value(POPOVER_SCALE_MIN));
  const onShrunk = useRef<() => void>(undefined);
  const { durationMs, easing } = motionCubicOut(ANIMATION_DURATIONS.medium);
  const duration = useReducedMotion() ? 0 : durationMs;
  const useNativeDriver = Platform.OS !== 'web';
  const move = (toValue: number) =>
    Animated.timing(popoverScaleSize, { toValue, duration, easing, useNativeDriver });

  const grow = () => move(POPOVER_SCALE_MAX).start();
  const end = () => {
    const then = onShrunk.current;
    onShrunk.current = undefined;
    then?.();
  };
  /** A second press on a card that is already leaving does nothing. */
  const shrink = (then: () => void, skipAnimation: boolean) => {
    if (onShrunk.current && !skipAnimation) return;
    onShrunk.current = then;
    if (!skipAnimation) {
      move(POPOVER_SCALE_MIN).start(end);
      return;
    }
    popoverScaleSize.setValue(POPOVER_SCALE_MIN);
    end();
  };
  return { popoverScaleSize, grow, shrink };
}
