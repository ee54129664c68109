/*
 * Tests the pay-later card, its bulletins on canceled loans and the home screen's bulletins on
 * late payments against prepared answers. showLoans builds the loans from the few fields a test
 * cares about, sets up the answers and renders Home for a customer with the given products. Home
 * renders the card and also runs the bulletin hook, whose result the tests read from a shared
 * variable.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setLinkRouter } from '@/core/links/linkRouter';
import type { Bulletin } from '@/core/store/slices/bulletins';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { useExtraPriorityBulletins } from '../../bulletins/HomeBulletins';
import { answerWith, type Products, showOnHome, storeOfCustomer } from '../../homeForTests';
import { PayLaterCard } from './PayLaterCard';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

// queueMicrotask and nextTick stay real, so that promises and store updates can still settle while
// the timers are faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
// Accepts any link and goes nowhere, so that bulletins with links can be built.
beforeEach(() => setLinkRouter({ canHandle: () => true, follow() {} }));

/**
 * Overwritten on each render of Home, so it holds the latest result; read it only after showLoans.
 */
let bulletins: Bulletin[];

function Home() {
  bulletins = useExtraPriorityBulletins().extraPriorityBulletins;
  return <PayLaterCard />;
}

/** The loans are called "a", "b" …, and the partner calls them "a/1", "b/1" … */
async function showLoans(
  differences: Partial<PayLaterLoan>[],
  products: Products = { vantu_partner_pos_loan: 'ON' },
) {
  // The IDs are taken from "abc", so three loans are the limit; a fourth would have none. The
  // differences come last and override the defaults, even with undefined.
  const loans = differences.map((difference, index) => ({
    loan_id: 'abc'[index],
    partner_loan_id: `${'abc'[index]}/1`,
    state: 'NORMAL',
    purchase_total: 100,
    remaining_balance: 100,
    progress_percentage: 0,
    ...difference,
  }));
  // Each loan also answers under its own URL, with the same object as in the list.
  const byId = Object.fromEntries(loans.map((loan) => [`/loans/${loan.loan_id}`, loan]));
  const asked = answerWith({ '/loans': { loans }, ...byId });
  return { asked, ...(await showOnHome(Home, storeOfCustomer(products), 'PayLaterScreen')) };
}

test('the card adds up what is still owed, paused or not, and leads to the loans', async () => {
  const home = await showLoans([
    { purchase_total: 300, remaining_balance: 150.1, progress_percentage: 50 },
    { state: 'PAUSED', remaining_balance: 90.2, progress_percentage: 10 },
    { state: 'CANCELLED' },
  ]);
  // Larger loans weigh more: 50% of 300 and 10% of 100 make 160 of 400, so 40%. A plain mean would
  // be 30%, and counting the canceled loan would give 32%. The balance is 150.10 + 90.20 = 240.30.
  expect(screen.getByLabelText('40% paid back')).toBeTruthy();
  await fireEvent.press(screen.getByText('$240.30'));
  expect(home.route()?.name).toBe('PayLaterScreen');
});

test('who never used a loan reads that it is over, until they close it', async () => {
  // The second loan was settled far longer ago than the 60 days for news. If it showed as well,
  // the search for the close button would find two and throw.
  await showLoans([
    { state: 'CANCELLED', loan_settled_at: new Date().toISOString(), down_payment_amount: 54 },
    { state: 'CANCELLED', loan_settled_at: '2020-01-01T12:00:00Z' },
  ]);
  await screen.findByText(/The \$54\.00 you paid goes back/);
  await fireEvent.press(screen.getByLabelText(/^Close/));
  await waitFor(() => expect(screen.queryByText('Your loan ended unused')).toBeNull());
});

test('a summary that fails is logged, and leaves the balance', async () => {
  const logError = jest.spyOn(payLaterLogger, 'error');
  // Only the loans have an answer, not the account summary, so that request fails while the
  // balance can still be worked out.
  await showLoans([{}]);
  expect(screen.getByText('$100.00')).toBeTruthy();
  // Comparing the whole list of calls also proves that the failure is logged just once.
  expect(logError.mock.calls).toEqual([
    [
      'Pay Later Core - Failure - Get Loans Account Summary in Pay Later L1 Queries',
      { accountId: expect.any(String) },
    ],
  ]);
});

const LATE = { state: 'DELINQUENT' } as const;

// The last column names the expected loan, counted a, b, c in the order of the list. Together the
// rows fix the ranking: late comes before on time, late and rolled over before merely late, and
// debt collection before both a late and a rolled-over loan.
test.each<[string, Partial<PayLaterLoan>[], string, string]>([
  ['late', [{}, LATE], 'Your Pay Later payment is late', 'b'],
  ['rolled over', [LATE, { ...LATE, is_rolled_over: true }], 'payment is overdue', 'b'],
  ['in collection', [LATE, { is_rolled_over: true }, { state: 'DEBT_COLLECTION' }], 'due now', 'c'],
])('the bulletin tells of the loan that is furthest behind: %s', async (_, loans, header, id) => {
  await showLoans(loans);
  // The link carries the partner's ID, here "b/1" for loan b. Its slash must be encoded as %2F, or
  // it would split the path.
  expect(bulletins).toEqual([
    expect.objectContaining({
      header: expect.stringContaining(header),
      link: expect.stringContaining(`/link/pay-later/${id}%2F1?make_payment=true`),
      priority: 1,
    }),
  ]);
});

// The last loan is as late as those above; only the missing partner ID, which the link needs,
// keeps its bulletin away.
test.each<[string, Partial<PayLaterLoan>]>([
  ['that is paid on time', {}],
  ['that was rolled over and is settled', { state: 'SETTLED', is_rolled_over: true }],
  ['that no link can name', { ...LATE, partner_loan_id: undefined }],
])('there is no bulletin for a loan %s', async (_, loan) => {
  await showLoans([loan]);
  expect(bulletins).toEqual([]);
});

test('no loans are asked for without a pay-later account', async () => {
  // The empty object replaces the default products, so the customer has no pay-later loan product,
  // although a late loan stands ready as an answer.
  const { asked } = await showLoans([LATE], {});
  expect(asked.filter((url) => String(url).includes('/loans'))).toEqual([]);
});
