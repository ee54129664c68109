import { COLORS } from '../../theme/colors';
import { TEXTS } from '../../theme/texts';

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
