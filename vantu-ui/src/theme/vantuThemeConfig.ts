import { createTheme } from '@shopify/restyle';
import { BACKDROPS } from './backdrops';
import { BREAKPOINTS } from './breakpoints';
import { BUTTONS } from './buttons/buttons';
import { CARDS } from './cards';
import { CELLS } from './cells';
import { CIRCLE_WELL } from './circleWell';
import { COLORS } from './colors';
import { DIALOGS } from './dialogs';
import { EMOJIS } from './emojis';
import { ICONS } from './iconSizes';
import { INPUTS } from './inputs';
import { INTERSTITIALS } from './interstitials';
import { PINCODE } from './pincode';
import { RIBBONS } from './ribbons';
import { SECTION_TITLES } from './sectionTitles';
import { SPACING } from './spacing';
import { STYLES } from './styles';
import { SUPPORT_CHAT } from './supportChat';
import { TABLES } from './tables';
import { TEXTS } from './texts';
import { TIMELINE } from './timeline';
import { TOAST } from './toast';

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
