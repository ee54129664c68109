import { renderHook } from '@testing-library/react-native';
import * as device from 'expo-haptics';
import { useHapticOnErrorEffect, useHapticSoftPressHandler } from './hapticHooks';
import { triggerHaptic } from './triggerHaptic';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  impactAsync: jest.fn(() => Promise.resolve()),
  notificationAsync: jest.fn(() => Promise.reject(new Error('no motor'))),
}));

const impact = jest.mocked(device.impactAsync);
const notification = jest.mocked(device.notificationAsync);

beforeEach(() => jest.clearAllMocks());

test('a device that cannot vibrate fails nothing', async () => {
  triggerHaptic('notificationSuccess');
  await Promise.resolve();
  expect(notification).toHaveBeenCalledWith('success');
});

test('a press is felt only when enabled and always handled', async () => {
  const onPress = jest.fn();
  const press = { type: 'press' } as never;
  const silent = await renderHook(() => useHapticSoftPressHandler(false, onPress));
  silent.result.current(press);
  expect(impact).not.toHaveBeenCalled();
  expect(onPress).toHaveBeenCalledWith(press);

  const felt = await renderHook(() => useHapticSoftPressHandler(true));
  felt.result.current(press);
  expect(impact).toHaveBeenCalledWith('soft');
});

test('an error is felt each time it appears', async () => {
  const { rerender } = await renderHook(
    ({ hasError }: { hasError: boolean }) => useHapticOnErrorEffect(true, hasError),
    { initialProps: { hasError: false } },
  );
  expect(notification).not.toHaveBeenCalled();
  await rerender({ hasError: true });
  await rerender({ hasError: true });
  await rerender({ hasError: false });
  await rerender({ hasError: true });
  expect(notification).toHaveBeenCalledTimes(2);
});
