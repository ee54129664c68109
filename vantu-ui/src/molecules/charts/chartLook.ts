import { COLORS } from '../../theme/colors';
import { TEXTS } from '../../theme/typography';

/** The texts along a chart's axes. */
export const AXIS_LABEL_STYLE = {
  ...TEXTS.textVariants['title-xs-medium'],
  fontWeight: 500,
  color: COLORS.colors.contentTertiary,
};

export const GRID_LINE_STYLE = { width: 0.5, color: COLORS.colors.borderPrimary };

/** What a finger on the chart is told. It is drawn by the engine, as phones have no page to put it in. */
export const TOOLTIP = {
  renderMode: 'richText',
  confine: true,
  padding: [8, 12],
  borderWidth: 1,
  borderRadius: 12,
  borderColor: COLORS.colors.borderSecondary,
  backgroundColor: COLORS.colors.backgroundTertiary,
  textStyle: { ...TEXTS.textVariants['title-xs-bold'], color: COLORS.colors.contentPrimary },
};

/** A fill that runs from the top of a shape to its bottom. */
export const verticalGradient = (colors: readonly string[], firstOffset = 0) => ({
  type: 'linear',
  x: 0,
  y: 0,
  x2: 0,
  y2: 1,
  colorStops: [
    { offset: firstOffset, color: colors[0] },
    { offset: 1, color: colors[1] },
  ],
});
