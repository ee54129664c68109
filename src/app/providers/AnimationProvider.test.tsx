import { act, render } from '@testing-library/react-native';
import { FlagClientContext } from '@/core/flags/flagClient';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { AnimationProvider } from './AnimationProvider';

const mockForcedReducedMotion = jest.fn(() => null);
jest.mock('./ForcedReducedMotion', () => ({
  ForcedReducedMotion: () => mockForcedReducedMotion(),
}));
jest.mock('@/platform/device/getDeviceMemory', () => ({ getDeviceMemory: () => 2000 }));

test.each([
  ['variation_on', 0, true],
  ['variation_dynamic', 2000, true],
  ['variation_dynamic', 1999, false],
  ['variation_off', 2000, false],
])('%s for devices up to %d bytes: %s', async (animations, memoryBytes, isReduced) => {
  mockForcedReducedMotion.mockClear();
  const flag = { animations, memoryBytes };
  const client = {
    ...createDefaultsFlagClient(() => {}),
    variation: <T,>() => flag as T,
  };
  await render(
    <FlagClientContext value={client}>
      <AnimationProvider />
    </FlagClientContext>,
  );
  await act(async () => {});
  expect(mockForcedReducedMotion.mock.calls.length > 0).toBe(isReduced);
});
