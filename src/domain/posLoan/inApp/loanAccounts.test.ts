import type { PosLoanOffer, PosLoanPaymentKind } from '../endpoints';
import type { PosLoanPaymentMethods } from './endpoints';
import { findPayingAccount, toLoanAccounts } from './loanAccounts';

const pocket = (pocket_id: string, type: string, available_balance: number) => ({
  pocket_id,
  type,
  available_balance,
  is_default: true,
});

const accountsWith = (checking: number, savings: number) =>
  toLoanAccounts({
    pockets: {
      savings: pocket('savings', 'Saving', savings),
      checking: pocket('checking', 'Spending', checking),
    },
    plaid_linked_accounts: {
      old: { linked_account_id: 'old bank' },
      new: { linked_account_id: 'new bank' },
    },
    debit_wallet_devices: {
      card: { device_id: 'card', info: {} },
      expired: { device_id: 'expired', info: { expiry_month: 1, expiry_year: 2020 } },
    },
  } as unknown as PosLoanPaymentMethods);

const offer = (dueToday: number, ...allowed_payment_methods: PosLoanPaymentKind[]) =>
  ({ down_payment_amount: dueToday, allowed_payment_methods }) as PosLoanOffer;

test.each([
  ['checking that covers what is due today', offer(50, 'POCKET', 'ACH'), [50, 900], 'checking'],
  ['savings where checking doesn’t', offer(50, 'POCKET', 'ACH'), [49, 900], 'savings'],
  ['the newest bank where neither does', offer(50, 'POCKET', 'ACH'), [49, 0], 'new bank'],
  ['checking with anything in it', offer(0, 'POCKET', 'ACH'), [1, 900], 'checking'],
  [
    'nothing that has expired, or that the offer doesn’t take',
    offer(0, 'DEBIT'),
    [900, 900],
    'card',
  ],
])('a loan is paid from %s', (_, chosenOffer, [checking = 0, savings = 0], expected) => {
  expect(findPayingAccount(chosenOffer, accountsWith(checking, savings))?.id).toBe(expected);
});

test('what was chosen pays, but not an offer that doesn’t take it, and nothing in its place before it is listed', () => {
  const accounts = accountsWith(900, 900);
  expect(findPayingAccount(offer(0, 'POCKET', 'DEBIT'), accounts, 'card')?.id).toBe('card');
  expect(findPayingAccount(offer(0, 'POCKET'), accounts, 'card')?.id).toBe('checking');
  expect(findPayingAccount(offer(0, 'POCKET'), accounts, 'just added')).toBeUndefined();
});
