import { useCallback, useEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { type HapticType, triggerHaptic, triggerNotificationErrorHaptic } from './triggerHaptic';

type PressHandler = ((event: GestureResponderEvent) => void) | null;

/** Wraps a press handler so that the press can be felt first. */
function useHapticPressHandler(type: HapticType, enabled: boolean, onPress?: PressHandler) {
  return useCallback(
    (event: GestureResponderEvent) => {
      if (enabled) triggerHaptic(type);
      onPress?.(event);
    },
    [type, enabled, onPress],
  );
}

export const useHapticLightPressHandler = (enabled: boolean, onPress?: PressHandler) =>
  useHapticPressHandler('impactLight', enabled, onPress);
export const useHapticMediumPressHandler = (enabled: boolean, onPress?: PressHandler) =>
  useHapticPressHandler('impactMedium', enabled, onPress);
export const useHapticSoftPressHandler = (enabled: boolean, onPress?: PressHandler) =>
  useHapticPressHandler('soft', enabled, onPress);

export function useHapticOnErrorEffect(enabled: boolean, hasError: boolean): void {
  useEffect(() => {
    if (enabled && hasError) triggerNotificationErrorHaptic();
  }, [enabled, hasError]);
}

interface HapticFeedback {
  hapticFeedback?: boolean;
  type: HapticType;
}

export default function useHapticFeedback({ hapticFeedback, type }: HapticFeedback) {
  const trigger = () => {
    if (hapticFeedback) triggerHaptic(type);
  };
  return [trigger] as const;
}
