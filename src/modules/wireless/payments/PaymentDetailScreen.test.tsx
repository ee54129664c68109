import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { PaymentDetailScreen } from './PaymentDetailScreen';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const REPLIES: Record<string, object> = {
  payments: [
    {
      payment_id: 'payment-1',
      payment_status: 'PAID',
      created_at: '2026-02-01T12:00:00Z',
      period_start: '2026-02-01T12:00:00Z',
      period_end: '2026-03-03T12:00:00Z',
    },
  ],
  plan: { price: { amount: 2500 }, validity: { value: 1, unit: 'month' } },
  subscription: { status: 'active' },
};

test('a payment that doesn’t say what it was made of shows the plan’s price alone', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const name = new URL((request as Request).url).pathname.split('/').at(-1) ?? '';
    return Response.json(REPLIES[name] ?? {});
  });
  const store = createStore();
  const enrollments = { tamlo_wireless: { id: 'line', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as unknown as Session));
  await renderInKit(
    <Provider store={store}>
      <PaymentDetailScreen route={{ params: { paymentId: 'payment-1' } }} />
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.getByText('$25.00')).toBeTruthy();
  expect(screen.getByText('Feb 1 - Mar 3')).toBeTruthy();
  expect(screen.queryByText('Payment complete')).toBeNull();
  expect(screen.queryByText('Taxes and fees')).toBeNull();
});
