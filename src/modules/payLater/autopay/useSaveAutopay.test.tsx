import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import type { PayLaterPaymentMethod } from '@/domain/payLater/endpoints';
import { useSaveAutopay } from './useSaveAutopay';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const payer: PayLaterPaymentMethod = {
  type: 'VOSTREL',
  funding_source_id: 'card',
  device_type: 'CARD',
  display_name: 'Visa Debit',
  last_4: '4471',
};

test.each([
  ['made', 200, 1],
  ['refused', 422, 0],
])(
  'another payer is told as the lender answered where its loan tells none: %s',
  async (_, status, told) => {
    const loan = { loan_id: 'l', autopay_enabled: true };
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (input) =>
        (input as Request).method === 'POST'
          ? Response.json({}, { status })
          : Response.json((input as Request).url.endsWith('/l') ? loan : [payer]),
      );
    const store = createStore();
    const onSaved = jest.fn();
    const { result } = await renderHook(
      () => useSaveAutopay({ accountId: 'a', loanId: 'l' }, onSaved),
      {
        wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
      },
    );
    await act(() => result.current.save(payer));
    expect(onSaved).toHaveBeenCalledTimes(told);
  },
);
