import { COLORS } from '../../theme/colors';
import { TEXTS } from '../../theme/texts';

/** The texts along a chart's axes. */
export const AXIS_LABEL_STYLE = {
  ...TEXTS.textVariants['title-xs-medium'],
  fontWeight: 500,
  color: COLORS.colors.contentTertiary,
};

export const GRID_LINE_STYLE = { width: 0.5, color: COLORS.colors.borderPrimary };
