/*
 * Merges the token tables into one flat restyle theme and derives its type. The merge is shallow:
 * if two tables share a top-level key, the later one replaces the earlier whole. The names at this
 * level are what `createVariant` takes as `themeKey`, so renaming one breaks the components that
 * look it up.
 */
import { createTheme } from '@shopify/restyle';
import { BUTTONS } from './buttons/buttons';
import { CARDS } from './cards';
import { COLORS } from './colors';
import { CIRCLE_WELL, ICONS } from './iconSizes';
import { INPUTS } from './inputs';
import { INTERSTITIALS, RIBBONS } from './interstitials';
import { CELLS, SECTION_TITLES, TABLES, TIMELINE } from './lists';
import { BACKDROPS, DIALOGS, TOAST } from './overlays';
import { PINCODE } from './pincode';
import { BREAKPOINTS, SPACING } from './spacing';
import { STYLES } from './styles';
import { SUPPORT_CHAT } from './supportChat';
import { EMOJIS, TEXTS } from './typography';

/** The one theme every screen draws with. */
export const VANTU_THEME_CONFIG = createTheme({
  ...BACKDROPS,
  ...BREAKPOINTS,
  ...BUTTONS,
  ...CARDS,
  ...CELLS,
  ...CIRCLE_WELL,
  ...COLORS,
  ...EMOJIS,
  ...ICONS,
  ...INPUTS,
  ...DIALOGS,
  ...PINCODE,
  ...SECTION_TITLES,
  ...SPACING,
  ...STYLES,
  ...SUPPORT_CHAT,
  ...TABLES,
  ...TIMELINE,
  ...TOAST,
  ...TEXTS,
  ...INTERSTITIALS,
  ...RIBBONS,
});

export type Theme = typeof VANTU_THEME_CONFIG;
