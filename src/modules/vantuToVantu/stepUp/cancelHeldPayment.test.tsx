import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { HeldPayment } from '../send/Payment';
import { useCancelOnLeaving } from './cancelHeldPayment';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const SIGNED_IN = '';
const held = (stepUpVerificationType: string, userId = SIGNED_IN) =>
  ({ userId, vantuToVantuId: 'payment', stepUpVerificationType, transfer: {} }) as HeldPayment;

test.each([
  ['waits for digits', held('LAST_FOUR_SSN'), ['payment']],
  ['waits for a text message', held('SMS'), []],
  ['belongs to someone who signed out', held('OTP', 'other'), []],
  ['is no longer held', undefined, []],
])('leaving the screen when the payment %s', async (_, last, canceled) => {
  jest.useFakeTimers();
  const sent: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    sent.push((await (request as Request).json()).vantu_to_vantu_id);
    return Response.json({});
  });
  const store = createStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const initialProps: HeldPayment | undefined = held('OTP');
  const { rerender, unmount } = await renderHook<void, HeldPayment | undefined>(
    useCancelOnLeaving,
    { wrapper, initialProps },
  );
  await rerender(last);
  await unmount();
  await jest.runAllTimersAsync();
  expect(sent).toEqual(canceled);
});
