import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { messagingClient } from '@/core/comms/messagingClient';
import { flagClient } from '@/core/flags/flagClient';
import { createStore } from '@/core/store/createStore';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { storeReview } from '@/platform/storeReview';
import { useTriggerAppReview } from './useTriggerAppReview';

const KEY = 'IN_APP_REVIEW_LAST_REQUEST_TIME';
const mockNavigate = jest.fn();
const mockIsFocused = jest.fn(() => true);

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate, isFocused: mockIsFocused }),
}));
jest.mock('@/platform/device/getAppVersionNumber', () => ({ getAppVersionNumber: () => '1.0.0' }));
jest.mock('@/platform/storeReview', () => ({ storeReview: { RequestInAppReview: jest.fn() } }));

async function trigger(campaign: string, flags: Record<string, unknown> = {}) {
  jest.clearAllMocks();
  globalThis.analyticsCalls = [];
  jest
    .spyOn(flagClient, 'variation')
    .mockImplementation((key, value) => (flags[key] ?? value) as never);
  const extras = { type: 'offer', campaign };
  jest
    .spyOn(messagingClient, 'getCards')
    .mockResolvedValue([{ id: '1', dismissible: true, extras }]);
  jest.mocked(storeReview.RequestInAppReview).mockResolvedValue(true);
  const store = createStore();
  const { result } = await renderHook(useTriggerAppReview, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => result.current());
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  return globalThis.analyticsCalls?.map(({ name, properties }) => ({ ...properties, name }));
}

beforeEach(() => AsyncStorage.clear());

test('the dialog opens once in a while', async () => {
  expect(await trigger('app_review_prompt')).toMatchObject([{ native: false, cooldown: false }]);
  expect(mockNavigate.mock.calls).toEqual([['AppReviewDialog']]);

  expect(await trigger('app_review_prompt')).toMatchObject([{ native: false, cooldown: true }]);
  expect(mockNavigate).not.toHaveBeenCalled();

  await AsyncStorage.setItem(KEY, String(Date.now() - 91 * DAY_IN_MS));
  await trigger('app_review_prompt');
  expect(mockNavigate).toHaveBeenCalledTimes(1);
});

test('whoever has gone on before the campaign is read isn’t interrupted', async () => {
  mockIsFocused.mockReturnValueOnce(false);
  await trigger('app_review_prompt');
  expect(mockNavigate).not.toHaveBeenCalled();
});

test.each([
  ['app_review_prompt', 'AppReviewPrompt', { 'skip-in-app-review-prompt': true }],
  ['app_review_native_prompt', 'AppReviewNativePrompt', {}],
])('%s can go straight to the store, however often', async (campaign, name, flags) => {
  await AsyncStorage.setItem(KEY, String(Date.now()));
  expect(await trigger(campaign, flags)).toMatchObject([{ name }]);
  expect(storeReview.RequestInAppReview).toHaveBeenCalledTimes(1);
  expect(mockNavigate).not.toHaveBeenCalled();
});
