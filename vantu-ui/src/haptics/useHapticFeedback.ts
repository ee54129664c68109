import { type HapticType, triggerHaptic } from './triggerHaptic';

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
