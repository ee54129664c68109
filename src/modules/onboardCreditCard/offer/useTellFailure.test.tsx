import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { creditCardOnboardingApi } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { updateActiveApplicationId } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import { useTellFailure } from './useTellFailure';

const offline = { status: 'FETCH_ERROR' };

test.each([
  ['no network', 'APPROVED', offline, 'We couldn’t connect'],
  ['a refusal', 'APPROVED', { status: 403 }, 'You don’t have the card yet'],
  [
    'no answer yet to what was sent before',
    'DECISION_PENDED',
    offline,
    'We don’t know yet if that arrived',
  ],
] as const)('who takes an offer in vain hears the reason: %s', async (_, state, error, header) => {
  const store = createStore();
  const application = { application_id: 'app-1', application_flow: 'DIRECT_APPLY', state } as const;
  store.dispatch(updateActiveApplicationId('app-1'));
  const { upsertQueryData } = creditCardOnboardingApi.util;
  await store.dispatch(
    upsertQueryData('getApplication', { application_id: 'app-1' }, { application }),
  );
  const { result } = await renderHook(() => useTellFailure('Accept'), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => result.current(error));
  expect(store.getState().app.errorModal.headerText).toBe(header);
});
