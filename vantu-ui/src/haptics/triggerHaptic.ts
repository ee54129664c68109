import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
} from 'expo-haptics';

export type HapticType =
  | 'impactLight'
  | 'impactMedium'
  | 'soft'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

const EFFECTS: Record<HapticType, () => Promise<void>> = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

/** Nobody waits for a tap that can be felt, nor for one that a device can't give. */
export function triggerHaptic(type: HapticType): void {
  if (isUntouchedPage()) return;
  EFFECTS[type]().catch(() => {});
}

type MaybeBrowser = { userActivation?: { hasBeenActive: boolean } };

/** A browser vibrates only for somebody who has touched the page, and complains otherwise. */
const isUntouchedPage = () =>
  (globalThis.navigator as MaybeBrowser | undefined)?.userActivation?.hasBeenActive === false;

export const triggerImpactLightHaptic = () => triggerHaptic('impactLight');
export const triggerImpactMediumHaptic = () => triggerHaptic('impactMedium');
export const triggerImpactSoftHaptic = () => triggerHaptic('soft');
export const triggerNotificationErrorHaptic = () => triggerHaptic('notificationError');
