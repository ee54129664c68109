/*
 * Checks fitFontSize in a ring of 200, where a text may be 160 long: 320 at size 32 gives 16,
 * while 165 gives 31, too small a change to make.
 */
import { fitFontSize } from './fitText';

test.each([
  ['fits', { width: 150, height: 90 }, 32, 32],
  ['is twice as wide as it may be', { width: 320, height: 40 }, 32, 16],
  ['is far too wide', { width: 3200, height: 40 }, 32, 14],
  ['became too small for another ring', { width: 80, height: 20 }, 16, 32],
  ['would change by a point alone', { width: 165, height: 90 }, 32, 32],
  ['has no size yet', { width: 0, height: 0 }, 32, 32],
])('a text that %s gets its font size', (_, layout, fontSize, expected) => {
  expect(fitFontSize({ ...layout, diameter: 200, fontSize, most: 32 })).toBe(expected);
});
