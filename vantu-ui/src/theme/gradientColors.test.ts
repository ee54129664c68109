import { isGradientColor } from './gradientColors';

test.each([
  ['starlightAngular', true],
  [['azure', 'white'], true],
  [['#FFFFFF', '#000000'], true],
  ['azure', false],
  ['toString', false],
  [['no colour'], false],
  [[], false],
  [undefined, false],
])('%j as a gradient: %s', (value, isGradient) => expect(isGradientColor(value)).toBe(isGradient));
