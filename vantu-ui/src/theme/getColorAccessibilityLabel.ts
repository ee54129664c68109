import { COLOR_ACCESSIBILITY_NAMES } from './colorAccessibilityNames';

export const getColorAccessibilityLabel = (color: string): string =>
  (COLOR_ACCESSIBILITY_NAMES as Record<string, string>)[color] ?? '';
