import {
  capitalizeWords,
  inlineTrimming,
  splitTextWithMarkers,
  toCamelCase,
  toSentenceCase,
  toTitleCase,
} from './text';

test('cases', () => {
  expect(toTitleCase('ANNA  maria')).toBe('Anna  Maria');
  expect(toCamelCase('  new   york ')).toBe('New York');
  expect(capitalizeWords('mary-jane d’arc McCoy éva')).toBe('Mary-Jane D’arc McCoy Éva');
  expect(capitalizeWords('‘ofa fa‘asavalu')).toBe('‘Ofa Fa‘asavalu');
  expect(toSentenceCase('eBay')).toBe('EBay');
  expect(toSentenceCase('Available', true)).toBe('available');
});

test('a typed text shows no blank in front and none doubled', () => {
  expect(inlineTrimming('  Anna   Maria  ')).toBe('Anna Maria ');
});

test.each([
  [
    ['Terms', 'Terms of Service'],
    ['[Terms of Service]', ' and ', '[Terms]', '.'],
  ],
  [
    ['.', ''],
    ['Terms of Service and Terms', '[.]'],
  ],
  [['terms'], ['Terms of Service and Terms.']],
  [
    ['(', 'and'],
    ['Terms of Service ', '[and]', ' Terms.'],
  ],
])('the markers %j cut a sentence into %j', (markers, runs) => {
  const split = splitTextWithMarkers({ text: 'Terms of Service and Terms.', markers });
  expect(split.map(({ text, isMarker }) => (isMarker ? `[${text}]` : text))).toEqual(runs);
});

test('no text has no runs', () => {
  expect(splitTextWithMarkers({ text: undefined, markers: ['a'] })).toEqual([]);
});
