/*
 * Reads the generated file the way a PDF reader would, from the offset at its end to the table and
 * on to each object, and checks which names the standard fonts can write.
 */
import type { Paper } from './Paper';
import { isPrintable } from './paperText';
import { toPdf } from './toPdf';

const paperSaying = (text: string): Paper => ({
  texts: [{ x: 44, y: 74, size: 20, text }],
  rules: [],
  boxes: [],
});

test('readers find each part where the file says that it is', () => {
  const file = toPdf('Form', paperSaying('Zoë (O’Neil)'));
  const tableAt = Number(/startxref\n(\d+)/.exec(file)?.[1]);
  expect(file.slice(tableAt)).toMatch(/^xref\n/);
  // Matches only entries in use; the free entry that opens the table ends in "f" and is left out.
  const places = Array.from(file.matchAll(/^(\d{10}) 00000 n $/gm), ([, place]) => Number(place));
  // Each object starts with its number, counted from 1, and parseInt stops at the space: "3 0 obj"
  // gives 3.
  expect(places.map((place) => Number.parseInt(file.slice(place), 10))).toEqual(
    places.map((_, index) => index + 1),
  );
  const [, length, stream = ''] = /\/Length (\d+) >>\nstream\n(.*?)\nendstream/s.exec(file) ?? [];
  expect(stream).toHaveLength(Number(length));
  // Accents and brackets go by their codes, so that neither the text nor the lengths break.
  expect(stream).toContain('(Zo\\353 \\050O\\222Neil\\051)');
});

test.each([
  ['José García-Núñez', true],
  ['Siân O’Neil', true],
  ['Łukasz', false],
  ['王小明', false],
])('the name %s can be printed: %s', (name, isPossible) =>
  expect(isPrintable(name)).toBe(isPossible),
);
