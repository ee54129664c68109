/*
 * Tests the keypad from the inside out: first `pressKey` as a pure step from an amount and a key
 * to the next amount, then `useKeypadPress` with real state around it, and last the touches on
 * `Keypad` and the lines between its keys.
 */
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInKit } from '../../testing/renderInKit';
import Keypad from './Keypad';
import { getBorderHorizontalGradient, getBorderVerticalGradient } from './keypadDividers';
import useKeypadPress, { pressKey } from './useKeypadPress';

// A digit replaces a lone 0, and deleting the last digit brings the 0 back. The whole part stops
// at six digits, though a separator and two decimals may still follow. A second separator or an
// unknown key changes nothing.
test.each([
  ['0', '5', '5'],
  ['0', '0', '0'],
  ['0', '.', '0.'],
  ['0.5', '.', '0.5'],
  ['7', '<', '0'],
  ['0.', '<', '0'],
  ['12.5', '<', '12.'],
  ['', '<', ''],
  ['123456', '7', '123456'],
  ['123456', '.', '123456.'],
  ['123456.7', '8', '123456.78'],
  ['123456.78', '9', '123456.78'],
  ['12', 'Enter', '12'],
])('%s and the key %s give %s', (amount, key, next) => {
  expect(pressKey(amount, key)).toBe(next);
});

/**
 * Feeds each result back in as `displayedAmount`, as a screen that owns the amount would.
 */
const useKeypad = () => {
  const [displayedAmount, setDisplayedAmount] = useState('0');
  return { displayedAmount, press: useKeypadPress({ displayedAmount, setDisplayedAmount }) };
};

test('a comma from a computer’s keys stands before cents, until a third digit makes it a thousand', async () => {
  const { result } = await renderHook(useKeypad);
  const shown: string[] = [];
  // Goes through the string one key at a time; each has its own `act`, so the hook is rendered
  // again before the next.
  for (const key of '1,000<') {
    await act(() => result.current.press(key));
    shown.push(result.current.displayedAmount);
  }
  // Deleting from `1000` gives `1.00` and not `100`, so the hook has to remember the comma after
  // the shown amount has lost it.
  expect(shown).toEqual(['1', '1.', '1.0', '1.00', '1000', '1.00']);
});

test('two keys before the next drawing both count', async () => {
  const { result } = await renderHook(useKeypad);
  // Both presses run before a new render, so the second still gets the old `displayedAmount` of
  // `0`; relying on that alone would give `2`.
  await act(() => {
    result.current.press('1');
    result.current.press('2');
  });
  expect(result.current.displayedAmount).toBe('12');
});

const KEY = { left: 0, right: 100, top: 0, bottom: 60 };
/**
 * The height is fixed at 30, inside the key, so only `pageX` decides: 50 is within the key and 130
 * is past its right edge at 100.
 */
const liftedAt = (pageX: number) => ({
  currentTarget: { getBoundingClientRect: () => KEY },
  nativeEvent: { changedTouches: [{ pageX, pageY: 30 }] },
});

test('a key that the finger has slid off does not count', async () => {
  const onPress = jest.fn();
  await renderInKit(<Keypad onPress={onPress} testID="pad" />);
  await fireEvent(screen.getByTestId('pad-7'), 'touchStart');
  await fireEvent(screen.getByTestId('pad-7'), 'touchEnd', liftedAt(130));
  expect(onPress).not.toHaveBeenCalled();
});

test('keys count once each and in order, also when fingers overlap', async () => {
  const onPress = jest.fn();
  await renderInKit(<Keypad onPress={onPress} testID="pad" />);
  const key = (label: string) => screen.getByTestId(`pad-${label}`);
  await userEvent.press(key('‹'));
  await fireEvent(key('7'), 'touchStart');
  await fireEvent(key('9'), 'touchStart');
  await fireEvent(key('9'), 'touchEnd', liftedAt(50));
  await fireEvent(key('7'), 'touchEnd', liftedAt(50));
  await fireEvent.press(key('7'));
  // The `7` is lifted last but comes before the `9`, since the order is that in which the fingers
  // came down. The press that follows its touch adds no second `7`, while `‹`, pressed without
  // touch events, still counts and arrives as `<`.
  expect(onPress.mock.calls).toEqual([['<'], ['7'], ['9']]);
});

test('lines stand between the keys and fade at the edges', () => {
  const cells = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['.', '0', '‹'],
  ];
  const positions = cells.map((labels, row) =>
    labels.map((_, column) => [
      getBorderVerticalGradient(cells, row, column),
      getBorderHorizontalGradient(cells, row, column),
    ]),
  );
  // Each pair holds the vertical line first, then the horizontal one. The last column has no
  // vertical line and the last row no horizontal one, as no key follows there.
  expect(positions).toEqual([
    [
      ['top', 'left'],
      ['top', 'center'],
      ['none', 'right'],
    ],
    [
      ['center', 'left'],
      ['center', 'center'],
      ['none', 'right'],
    ],
    [
      ['bottom', 'none'],
      ['bottom', 'none'],
      ['none', 'none'],
    ],
  ]);
});
