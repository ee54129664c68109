import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { creditCardOnboardingApi } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { updateActiveApplicationId } from '@/domain/creditCard/application/creditCardOnboardingSlice';
import type { CreditCardApplication } from '@/domain/creditCard/application/endpoints';
import { resumeInquiry } from '@/platform/identityCheck/resumeInquiry';
import { useCreditCardVerifyIdentity } from './useCreditCardVerifyIdentity';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/identityCheck/resumeInquiry', () => ({
  resumeInquiry: jest.fn(async () => ({ type: 'complete', status: 'completed' })),
}));

const application_id = 'app-1';
const waiting = (inquiry_id: string): CreditCardApplication => ({
  application_id,
  application_flow: 'PRE_QUALIFICATION',
  state: 'IDV_STEP_UP_REQUIRED',
  persona_details: { inquiry_id, session_token: 'token', submitted: false },
});

/** The service answers the check with the first, and whoever reads the application with the second. */
async function setUp(onSubmit: () => Response, read: CreditCardApplication) {
  jest.mocked(resumeInquiry).mockClear();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      (input as Request).method === 'POST' ? onSubmit() : Response.json({ application: read }),
    );
  const store = createStore();
  store.dispatch(updateActiveApplicationId(application_id));
  const { upsertQueryData } = creditCardOnboardingApi.util;
  const application = waiting('first');
  await store.dispatch(upsertQueryData('getApplication', { application_id }, { application }));
  const { result } = await renderHook(useCreditCardVerifyIdentity, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return () => act(() => result.current.verifyIdentity());
}

const inquiries = () => jest.mocked(resumeInquiry).mock.calls.map(([{ inquiryId }]) => inquiryId);

test('a check whose reply got lost counts, and isn’t taken again', async () => {
  const approved = { ...waiting('first'), state: 'APPROVED' } as const;
  const verify = await setUp(() => Response.json({}, { status: 504 }), approved);
  expect((await verify()).state).toBe('APPROVED');
  expect(inquiries()).toEqual(['first']);
});

test('whoever is asked for another check can take that, too', async () => {
  const again = waiting('second');
  const verify = await setUp(() => Response.json({ application: again }), again);
  await verify();
  await verify();
  expect(inquiries()).toEqual(['first', 'second']);
});
