/*
 * Sets a fake clock to a fixed time, renders a timer that ends a given number of milliseconds
 * later, and checks what it shows.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { CountdownTimer } from './CountdownTimer';

const NOW = new Date('2031-05-04T12:00:00Z');
const HOUR = 3_600_000;
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const countTo = (ms: number, timerThresholdHours?: number) =>
  renderInKit(
    <CountdownTimer
      expirationDate={new Date(NOW.getTime() + ms)}
      timerPrefix="Ends in "
      timerThresholdHours={timerThresholdHours}
      testID="timer"
    />,
  );
/**
 * Gives undefined where no tag is drawn, which is what the table expects then.
 */
const shown = () => screen.queryByText(/Ends in/)?.props.children;

// The threshold itself is still too early: 48 full hours show nothing, one second less does.
test.each([
  ['two days', 48 * HOUR, undefined, undefined],
  ['a second less', 48 * HOUR - 1000, undefined, 'Ends in 47:59:59'],
  ['a day, where hurry begins later', 24 * HOUR, 24, undefined],
  ['a few seconds', 5000, undefined, 'Ends in 00:00:05'],
])('with %s left', async (_, ms, threshold, text) => {
  await countTo(ms, threshold);
  expect(shown()).toBe(text);
});
