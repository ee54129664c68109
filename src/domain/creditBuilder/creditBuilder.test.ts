/*
 * Checks the credit builder selectors and the due date label on hand-made pockets. The selectors
 * read a real store whose query cache is filled directly, so nothing is fetched; the label is
 * computed from a pocket alone.
 */
import { createStore } from '@/core/store/createStore';
import { getCreditBuilderDueDateDescription } from './creditBuilderDueDates';
import { creditBuilderPocketsApi } from './creditBuilderPocketsApi';
import {
  selectActiveInactiveCreditBuilderPockets,
  selectCreditBuilderNextPaymentAmount,
  selectDefaultCreditBuilderPocket,
} from './creditBuilderSelectors';
import type { CreditBuilderPocket } from './endpoints';

/**
 * The overrides are spread last, so a test names just the fields it is about.
 */
const pocket = (
  pocket_id: string,
  rest: Partial<CreditBuilderPocket> = {},
): CreditBuilderPocket => ({
  pocket_id,
  name: 'Credit builder',
  type: 'CreditBuilderV2',
  is_default: false,
  balance: 0,
  available_balance: 0,
  context_user_relation: 'OWNER',
  members: [],
  active_features: [],
  ...rest,
});

type Status = 'ACTIVE' | 'CANCELED' | 'COMPLETED';
const account = (loan_status: Status, creation_date: string) =>
  pocket(loan_status, { creation_date, credit_builder_loan_terms: { loan_status } });

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

/**
 * The cache entry is found by its argument, so the selectors must be given the same 'a,b'. The
 * pockets inside needn't have those ids.
 */
async function open(pockets: CreditBuilderPocket[]) {
  const store = createStore();
  await store.dispatch(
    creditBuilderPocketsApi.util.upsertQueryData(
      'getCreditBuilderPockets',
      { pocketIds: 'a,b' },
      pockets,
    ),
  );
  return store.getState();
}

const canceled = account('CANCELED', '2024-05-01');
const completed = account('COMPLETED', '2023-05-01');
const active = account('ACTIVE', '2025-05-01');

// The history is expected newest first, 2025, 2024, 2023, whatever the input order. In the second
// row the completed account is shown although the canceled one was created a year later.
test.each([
  [[completed, canceled, active], active, [active, canceled, completed]],
  [[canceled, completed], completed, [canceled, completed]],
  [[], undefined, []],
])('the account shown is the active one, else the last', async (pockets, shown, history) => {
  const state = await open(pockets);
  expect(selectDefaultCreditBuilderPocket('a,b')(state)).toBe(shown);
  expect(selectActiveInactiveCreditBuilderPockets('a,b')(state)).toEqual(history);
});

// 25 is the monthly 5 plus the minimum 20; 35 has the 10 of admin_fee_due on top.
test.each([
  [false, 25],
  [true, 35],
])('with the opening fee processed: %s, %d dollars are next', async (isProcessed, amount) => {
  const state = await open([
    pocket('a', {
      credit_builder_loan_terms: { loan_status: 'ACTIVE', is_admin_fee_processed: isProcessed },
      credit_builder_payment_summary: {
        monthly_fee_due: 5,
        minimum_amount_due: 20,
        admin_fee_due: 10,
      },
    }),
  ]);
  expect(selectCreditBuilderNextPaymentAmount('a,b', 'a')(state)).toBe(amount);
});

// Five days is the last distance counted in days; from six on the date is named, with a short
// month. NONE spells the month out, and a single day overdue takes the singular.
test.each([
  ['DUE', 0, 'Due today'],
  ['DUE', 5, 'Due in 5 days'],
  ['DUE', 6, 'Next payment Mar 20th'],
  ['OVERDUE', 1, '1 day past due'],
  ['NONE', 0, 'Next payment March 20th'],
] as const)('%s with %d days', (due_status, due_payment_offset_days, label) => {
  const credit_builder_payment_summary = {
    due_status,
    due_payment_offset_days,
    due_date: '2026-03-20',
  };
  expect(getCreditBuilderDueDateDescription(pocket('a', { credit_builder_payment_summary }))).toBe(
    label,
  );
});
