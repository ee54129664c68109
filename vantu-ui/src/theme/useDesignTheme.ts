/*
 * Hands components the provider's theme, typed so that token names are checked.
 */
import { useTheme } from '@shopify/restyle';
import type { Theme } from './vantuThemeConfig';

export const useDesignTheme = (): Theme => useTheme<Theme>();
