import { TYPOGRAPHY } from '../theme/typography';
import { getEmojiFontSize, getFontData } from './fontData';

const titleSize = TYPOGRAPHY['title-m-bold'].fontSize;

test.each([
  ['title-m-bold', undefined, undefined, titleSize - 5],
  [undefined, 20, 'Inter-Bold', 17],
  [undefined, 20, 'Corvel-Bold', 15],
  [undefined, 20, undefined, 15],
  [{ phone: 'title-m-bold' }, 20, undefined, 15],
  [undefined, undefined, 'Inter-Bold', undefined],
])('emoji beside %j at %j in %j are drawn at %j', (variant, size, family, expected) => {
  expect(getEmojiFontSize(variant, size, family)).toBe(expected);
});

test('later styles win, also when they clear a size', () => {
  expect(getFontData([{ fontSize: 20 }, undefined, { fontFamily: 'Inter' }])).toEqual({
    fontSize: 20,
    fontFamily: 'Inter',
  });
  expect(getFontData([{ fontSize: 20 }, { fontSize: undefined }]).fontSize).toBeUndefined();
});
