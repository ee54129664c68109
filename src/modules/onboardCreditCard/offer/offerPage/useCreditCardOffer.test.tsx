import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { creditCardOnboardingApi } from '@/domain/creditCard/application/creditCardOnboardingApi';
import {
  updateActiveApplicationId,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type {
  CreditCardApplication,
  CreditCardApplicationFlow,
  CreditCardQuickScreenDetails,
} from '@/domain/creditCard/application/endpoints';
import { useCreditCardOffer } from './useCreditCardOffer';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/getBlackbox', () => ({ getBlackbox: async () => 'fingerprint' }));

const application_id = 'app-1';
const cc_quickscreen_user_id = 'me';
const firmOffer = {
  offer_type: 'CASH_REWARDS',
  acceptance_id: 'acceptance-1',
} as CreditCardQuickScreenDetails;

/** Takes the offer of somebody who has also looked at a firm offer. */
async function setUp(
  application_flow: CreditCardApplicationFlow,
  statuses: number[],
  others: Partial<CreditCardApplication>[] = [],
) {
  const requests: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.url.endsWith('/applications')) return Response.json({ applications: others });
    if (request.url.includes('/enrollments')) return Response.json({ enrollments: {} });
    requests.push(request.method === 'GET' ? 'read' : await request.json());
    const application = { application_id, application_flow, state: 'ACCEPTED' };
    return Response.json({ application }, { status: statuses.shift() ?? 200 });
  });
  const store = createStore();
  const { upsertQueryData } = creditCardOnboardingApi.util;
  const application = { application_id, application_flow, state: 'STARTED' } as const;
  store.dispatch(updateActiveApplicationId(application_id));
  store.dispatch(updateQuickScreenUserId(cc_quickscreen_user_id));
  await store.dispatch(upsertQueryData('getApplication', { application_id }, { application }));
  await store.dispatch(
    upsertQueryData('getQuickScreenDetails', { cc_quickscreen_user_id }, firmOffer),
  );
  const { result } = await renderHook(useCreditCardOffer, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return { requests, accept: result.current };
}

test.each<[CreditCardApplicationFlow, object]>([
  [
    'QUICK_SCREEN',
    { quickScreenAcceptenceId: 'acceptance-1', quickScreenOfferType: 'CASH_REWARDS' },
  ],
  ['DIRECT_APPLY', {}],
])('%s submits a firm offer only where that is what is taken', async (flow, offer) => {
  const { accept, requests } = await setUp(flow, []);
  await act(() => accept());
  expect(requests).toEqual([{ device_fingerprint: 'fingerprint', ...offer }]);
});

test('an offer whose answer got lost is looked for, and isn’t taken again', async () => {
  const { accept, requests } = await setUp('DIRECT_APPLY', [504, 403]);
  expect((await act(() => accept())).state).toBe('ACCEPTED');
  expect(requests.slice(1)).toEqual(['read', 'read']);
});

test.each([
  ['', 200],
  [', also when its application can’t be read', 403],
])('nobody who has got the card in another tab takes a second one%s', async (_, status) => {
  const granted = { application_id: 'app-2', state: 'ACCEPTED' } as const;
  const { accept, requests } = await setUp('DIRECT_APPLY', [status], [granted]);
  expect((await act(() => accept())).state).toBe('ACCEPTED');
  expect(requests).toEqual(['read']);
});
