import { containsEmoji, splitTextWithEmojis } from './emojiRuns';

const text = (value: string) => ({ type: 'text', value });
const emoji = (value: string) => ({ type: 'emoji', value });

test.each([
  ['Hi \u{1F44B} there', [text('Hi '), emoji('\u{1F44B}'), text(' there')]],
  ['\u{1F44B}', [emoji('\u{1F44B}')]],
  ['', []],
  ['plain', [text('plain')]],
  // Joined and neighbouring emoji are one run.
  [
    '\u{1F468}\u200D\u{1F469}\u200D\u{1F467}!',
    [emoji('\u{1F468}\u200D\u{1F469}\u200D\u{1F467}'), text('!')],
  ],
  ['\u2764\uFE0F\u{1F44B}', [emoji('\u2764\uFE0F\u{1F44B}')]],
  // A skin tone stays with the letters; flags and keycaps are letters.
  ['\u{1F44B}\u{1F3FB}', [emoji('\u{1F44B}'), text('\u{1F3FB}')]],
  ['\u{1F1FA}\u{1F1F8} 1\uFE0F\u20E3', [text('\u{1F1FA}\u{1F1F8} 1\uFE0F\u20E3')]],
  ['Tamlo\u00AE', [text('Tamlo'), emoji('\u00AE')]],
])('splits %j', (value, runs) => {
  expect(splitTextWithEmojis(value)).toEqual(runs);
  expect(containsEmoji(value)).toBe(runs.some((run) => run.type === 'emoji'));
});
