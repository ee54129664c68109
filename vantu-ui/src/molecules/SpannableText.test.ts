import { cutIntoSegments } from './SpannableText';

test.each([
  ['no spans', 'Read the terms', [], 'Read the terms'],
  ['no text', '', ['terms'], ''],
  ['spans out of order', 'a and b or c', ['c', 'a', 'b'], '[a]| and |[b]| or |[c]'],
  ['words that are not there', 'a and b', ['x', 'b'], 'a and |[b]'],
  ['spans that touch', 'ab!', ['b', 'a'], '[a]|[b]|!'],
  ['the same words more often than they occur', 'x, x.', ['x', 'x', 'x'], '[x]|, |[x]|.'],
  ['a span within a longer one', 'terms of use', ['terms of', 'of'], '[terms of]| use'],
  [
    'the same words again behind it',
    'terms of use of',
    ['terms of', 'of'],
    '[terms of]| use |[of]',
  ],
])('%s', (_, text, words, expected) => {
  const segments = cutIntoSegments(
    text,
    words.map((word) => ({ text: word })),
  );
  expect(segments.map(({ text, span }) => (span ? `[${text}]` : text)).join('|')).toBe(expected);
});
