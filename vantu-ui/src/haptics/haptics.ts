import { triggerHaptic } from './triggerHaptic';

export const triggerImpactLightHaptic = () => triggerHaptic('impactLight');
export const triggerImpactMediumHaptic = () => triggerHaptic('impactMedium');
export const triggerImpactSoftHaptic = () => triggerHaptic('soft');
export const triggerNotificationErrorHaptic = () => triggerHaptic('notificationError');
