import { TYPOGRAPHY } from '../../theme/typography';
import { cellTextLook } from './cellTextLook';

test.each([
  ['primary', 'default', true, 'title-s-bold', 'contentPrimary'],
  ['primary', 'italicized', false, 'title-s-medium-italic', 'contentSecondary'],
  ['primaryMedium', 'disabledAndItalicized', true, 'title-m-bold-italic', 'contentTertiary'],
  ['secondary', 'error', false, 'title-xs-regular', 'accentE'],
  ['eyebrow', 'disabled', true, 'title-xs-medium', 'contentSecondary'],
] as const)('a %s line that is %s (bold: %s)', (variant, state, isBold, font, color) => {
  const { fontFamily, fontSize } = TYPOGRAPHY[font];
  expect(cellTextLook(variant, state, isBold)).toMatchObject({ fontFamily, fontSize, color });
});
