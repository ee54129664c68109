import { AppState } from 'react-native';
import { onPageUse } from './onPageUse';

test('on phones the app tells of its use once a minute while it is in view', () => {
  jest.useFakeTimers();
  const tell = jest.fn();
  const stop = onPageUse(tell);
  AppState.currentState = 'active';
  jest.advanceTimersByTime(60_000);
  expect(tell.mock.calls).toEqual([[{ hasComeBack: false }]]);
  AppState.currentState = 'background';
  jest.advanceTimersByTime(60_000);
  AppState.currentState = 'active';
  stop();
  jest.advanceTimersByTime(60_000);
  expect(tell).toHaveBeenCalledTimes(1);
});
