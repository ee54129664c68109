import { COLORS, type ColorKey } from './colors';
import type { GradientKey } from './gradients';

/** The name of a gradient of the theme, colours of the theme by name, or colours written "#…". */
export type GradientColors = GradientKey | readonly ColorKey[] | readonly `#${string}`[];

export const isThemeGradientColorKey = (value: unknown): value is GradientKey =>
  typeof value === 'string' && Object.hasOwn(COLORS.gradients, value);

/** One list holds colours of one kind, so the first tells. */
export const isThemeColorKeyArray = (value: unknown): value is readonly ColorKey[] =>
  Array.isArray(value) && Object.hasOwn(COLORS.colors, value[0] ?? '');

export const isColorHexValueArray = (value: unknown): value is readonly `#${string}`[] =>
  Array.isArray(value) && typeof value[0] === 'string' && value[0].startsWith('#');

export const isGradientColor = (value: unknown): value is GradientColors =>
  isThemeColorKeyArray(value) || isThemeGradientColorKey(value) || isColorHexValueArray(value);
