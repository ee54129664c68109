import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { inAppLoanCommands } from './inAppLoanApi';
import { useFindLoansAtTill } from './loansAtTill';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const store = createStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
afterEach(() => act(() => store.dispatch(customerLeft())));

/** What the back end tells of each loan, the newest first. */
type Loan = {
  id: string;
  state: string;
  /** In the list of the customer's applications, where that is late. */
  listedState?: string;
  partner?: string;
  offers?: object[];
  barcode?: string;
  isForgotten?: boolean;
};

async function findLoans(loans: Loan[]) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL((request as Request).url);
    if (pathname.endsWith('who-am-i')) {
      const active_applications = loans.map(({ id, state, listedState, partner }) => ({
        pos_loan_id: id,
        state: listedState ?? state,
        partner: partner ?? 'GROVANE_SHOPPER_LOAN_INSTORE',
      }));
      return Response.json({ products: { pos_loan: { active_applications } } });
    }
    const loan = loans.find(({ id }) => pathname.split('/').includes(id));
    // Of a loan that was taken long ago only the barcode is forgotten.
    const isKnown = !loan?.isForgotten || loan.state === 'ACCEPTED';
    if (!pathname.endsWith('/status')) {
      return Response.json({ pos_loan_id: loan?.id, ...loan }, { status: isKnown ? 200 : 404 });
    }
    return loan?.barcode
      ? Response.json({ status: loan.barcode })
      : Response.json({}, { status: loan?.isForgotten ? 404 : 403 });
  });
  const { result } = await renderHook(() => useFindLoansAtTill(), { wrapper });
  return act(() =>
    result.current().then(
      (found) => found.map(({ posLoanId, barcode }) => [posLoanId, barcode?.status]),
      () => 'unknown',
    ),
  );
}

const taken = (id: string, barcode?: string) => ({ id, state: 'ACCEPTED', barcode });

test.each<[string, Loan[], [string, string?][] | 'unknown']>([
  [
    'each that can still pay',
    [taken('new', 'USED'), taken('old', 'READY'), taken('oldest', 'PENDING')],
    [
      ['old', 'READY'],
      ['oldest', 'PENDING'],
    ],
  ],
  [
    'what the lender works on, once it was taken',
    [
      { id: 'wanted', state: 'PROCESSING' },
      { id: 'taken', state: 'PROCESSING', offers: [{ schedule: [] }] },
    ],
    [['taken', undefined]],
  ],
  [
    'what was just taken, where the list is late',
    [{ ...taken('new', 'READY'), listedState: 'APPROVED' }],
    [['new', 'READY']],
  ],
  [
    'none for an order online',
    [{ ...taken('order', 'READY'), partner: 'GROVANE_SHOPPER_POS_LOAN' }],
    [],
  ],
  ['what is known of several', [taken('unread'), taken('read', 'READY')], [['read', 'READY']]],
  [
    'none where only the barcodes of old ones are gone',
    [{ ...taken('old'), isForgotten: true }, taken('spent', 'USED')],
    [],
  ],
  [
    'none where an old approval can’t be read any more',
    [{ id: 'old', state: 'APPROVED', isForgotten: true }],
    [],
  ],
  ['no “none” where one can’t be read', [taken('unread'), taken('spent', 'USED')], 'unknown'],
])('at a till a customer finds %s', async (_, loans, found) => {
  expect(await findLoans(loans)).toEqual(found);
});

describe('whoever has taken a loan, and had no answer yet,', () => {
  beforeEach(() => {
    const { acceptInAppLoan } = inAppLoanCommands.endpoints;
    const acceptance = { pos_loan_id: 'new' } as Parameters<typeof acceptInAppLoan.initiate>[0];
    jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise(() => {}));
    void store.dispatch(acceptInAppLoan.initiate(acceptance, { fixedCacheKey: 'new' }));
  });

  test('isn’t told that there is none where its barcode isn’t there yet', async () => {
    expect(await findLoans([{ ...taken('new'), isForgotten: true }])).toBe('unknown');
  });

  test.each(['APPROVED', 'PROCESSING'])(
    'goes on with it at a till while it is %s',
    async (state) => {
      expect(await findLoans([{ id: 'new', state }])).toEqual([['new', undefined]]);
    },
  );
});
