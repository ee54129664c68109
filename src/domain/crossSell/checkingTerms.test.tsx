import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Enrollments } from '@/core/enrollments/Enrollments';
import { selectDDAPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { updateDDAPartnerBank } from '@/core/onboarding/onboardingSlice';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useGetDDATermsAndConditions, useRenewRequiredTerms } from './checkingTerms';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const document = (name: string, version = 1) => ({ name, version, display_name: name, path: '/' });
const ASSIGNED = { partner_bank: 'LEAD' };
const ALREADY = { status: 409, body: { type: 'USER_PARTNER_BANK_ALREADY_ASSIGNED' } };

type Answer = { status?: number; body: unknown };

const usualAnswers = {
  'POST /command': { body: ASSIGNED } as Answer,
  'GET /partner-bank/dda': { body: ASSIGNED } as Answer,
  'GET /required-terms': {
    body: { required_tcs: [document('DEPOSIT'), document('PRIVACY')] },
  } as Answer,
  'GET /documents': { body: [document('PRIVACY'), document('DEPOSIT')] } as Answer,
};

type Case = {
  answers?: Partial<typeof usualAnswers>;
  enrollments?: Partial<Record<keyof Enrollments, unknown>>;
  knownBank?: string;
};

async function showTerms({ answers, enrollments = { vantu_pos_loan: {} }, knownBank }: Case = {}) {
  const sent: string[] = [];
  const all = Object.entries({ ...usualAnswers, ...answers });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { method, url } = input as Request;
    const { pathname, searchParams } = new URL(url);
    const found = all.find(([route]) => {
      const [verb, end = ''] = route.split(' ');
      return verb === method && pathname.endsWith(end);
    });
    if (!found) throw new Error(`Unexpected ${method} ${url}`);
    sent.push([found[0], searchParams.get('partner_bank')].filter(Boolean).join(' at '));
    const { status = 200, body } = found[1] as Answer;
    return new Response(JSON.stringify(body), {
      status,
      headers: { 'content-type': 'application/json' },
    });
  });

  const store = createStore();
  store.dispatch(updateUserId('u1'));
  store.dispatch(updateSession({ enrollments } as Session));
  if (knownBank) store.dispatch(updateDDAPartnerBank(knownBank));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useGetDDATermsAndConditions(), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return {
    sent,
    names: result.current.termsAndConditions.map(({ name }) => name),
    areRead: result.current.areRead,
    bank: selectDDAPartnerBank(store.getState()),
    hasErrorModal: store.getState().app.errorModal.isVisible,
  };
}

test('the bank is chosen once, and its terms are shown in the order in which it asks for them', async () => {
  const shown = await showTerms();
  expect(shown).toMatchObject({
    names: ['DEPOSIT', 'PRIVACY'],
    areRead: true,
    bank: 'LEAD',
    hasErrorModal: false,
  });
  expect(shown.sent.filter((each) => each === 'POST /command')).toHaveLength(1);
  expect(shown.sent).toContain('GET /required-terms at LEAD');
});

test('a customer who has a bank keeps it', async () => {
  expect((await showTerms({ knownBank: 'CCB' })).sent).not.toContain('POST /command');
  const shown = await showTerms({ answers: { 'POST /command': ALREADY } });
  expect(shown).toMatchObject({ bank: 'LEAD', areRead: true, hasErrorModal: false });
});

test('without an answer no bank is named, and the customer is told', async () => {
  const answers = {
    'POST /command': ALREADY,
    'GET /partner-bank/dda': { status: 404, body: {} },
  };
  expect(await showTerms({ answers })).toMatchObject({ bank: undefined, hasErrorModal: true });
});

test('a document that the back end doesn’t list is left out', async () => {
  const answers = { 'GET /documents': { body: [document('DEPOSIT'), document('PRIVACY', 2)] } };
  expect(await showTerms({ answers })).toMatchObject({ names: ['DEPOSIT'], areRead: true });
});

test('who answers all questions in the application isn’t shown its terms before', async () => {
  expect(await showTerms({ enrollments: { vantu_wallet: {} } })).toMatchObject({
    sent: [],
    names: [],
  });
});

test('new terms that can’t be read at first can be read again', async () => {
  let version = 1;
  let isDown = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if (isDown) return Response.json({}, { status: 500 });
    const terms = [document('DEPOSIT', version)];
    const isList = (input as Request).url.includes('/documents');
    return Response.json(
      isList ? [document('DEPOSIT'), document('DEPOSIT', 2)] : { required_tcs: terms },
    );
  });
  const store = createStore();
  store.dispatch(updateUserId('u1'));
  store.dispatch(updateSession({ enrollments: { vantu_pos_loan: {} } } as unknown as Session));
  store.dispatch(updateDDAPartnerBank('CCB'));
  const { result } = await renderHook(
    () => ({ terms: useGetDDATermsAndConditions(), renew: useRenewRequiredTerms() }),
    {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  await waitFor(() => expect(result.current.terms.areRead).toBe(true));
  version = 2;
  isDown = true;
  await act(() => result.current.renew());
  isDown = false;
  await act(async () => result.current.terms.readAgain());
  await waitFor(() => expect(result.current.terms.isLoading).toBe(false));
  expect(result.current.terms.termsAndConditions).toMatchObject([{ version: 2 }]);
});
