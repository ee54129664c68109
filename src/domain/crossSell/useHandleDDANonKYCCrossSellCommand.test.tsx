import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { updatePartnerHandover } from '@/core/onboarding/onboardingSlice';
import { Partner } from '@/core/products/partner';
import { createStore } from '@/core/store/createStore';
import { useHandleDDANonKYCCrossSellCommand } from './useHandleDDANonKYCCrossSellCommand';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const START = { command_name: 'START_CROSS_SELL_APPLICATION' };

test.each([
  [
    'an account',
    { partner: Partner.ORRIN, applicationLeadId: 'lead' },
    [
      { command_name: 'START_LEAD_APPLICATION', application_lead_id: 'lead' },
      { ...START, referred_application: { type: Partner.ORRIN, application_lead_id: 'lead' } },
    ],
  ],
  ['a loan', { partner: Partner.GROVANE_SHOPPER_POS_LOAN }, [START]],
])('whom a partner has sent for %s can open an account', async (_, handover, commands) => {
  const sent: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method !== 'GET') sent.push(await request.json());
    return Response.json({ application_id: 'a', status: 'APPLICATION_APPROVED', people: [] });
  });
  const store = createStore();
  store.dispatch(updatePartnerHandover(handover));
  const { result } = await renderHook(useHandleDDANonKYCCrossSellCommand, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => void result.current({ user_id: 'u', tcs: [] }));
  await waitFor(() => expect(sent).toMatchObject(commands));
});
