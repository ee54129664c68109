import { AccessibilityInfo, type HostInstance } from 'react-native';

export const moveFocus = (element: HostInstance) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
