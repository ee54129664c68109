import { addDays, formatISO, subDays } from 'date-fns';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS,
  type CreditCardAccount,
  type CreditCardAccountReply,
  type CreditCardQuickScreenDetails,
  type CreditCardsReply,
  type CreditCardTransaction,
  type CreditCardTransactionsPage,
  QUICK_SCREEN_PATH,
} from '../../../src/domain/creditCard/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { toDollars } from '../../framework/money.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const LIMIT = 250_000;
/** Until the customer's income is checked, the account runs on less than was approved. */
const TEMPORARY_LIMIT = 150_000;

const PURCHASES = [
  { title: 'Harbor Street Market', description: 'Groceries', cents: 6482, daysAgo: 0 },
  { title: 'Lark & Loaf Bakery', description: 'Restaurants', cents: 1175, daysAgo: 2 },
  { title: 'Northline Rail', description: 'Travel', cents: 4200, daysAgo: 5 },
];

const CARDS: CreditCardsReply['cards'] = [
  { cc_card_id: 'credit-card-physical', card_type: 'PHYSICAL', last_four: '8812' },
  { cc_card_id: 'credit-card-virtual', card_type: 'VIRTUAL', last_four: '5309' },
];

const transactionsOf = ({ clock }: Customer): CreditCardTransaction[] =>
  PURCHASES.map(({ cents, daysAgo, ...client_display }, index) => ({
    transaction_id: `card-transaction-${index + 1}`,
    type: 'PURCHASE',
    status: index === 0 ? 'PENDING' : 'POSTED',
    entry_type: 'DEBIT',
    amount: toDollars(cents),
    transaction_date: subDays(clock.now(), daysAgo).toISOString(),
    client_display,
  }));

const spent = (purchases = PURCHASES) => purchases.reduce((sum, { cents }) => sum + cents, 0);

const accountOf = ({ clock }: Customer, id: string): CreditCardAccount => ({
  cc_account_id: id,
  card_type: 'CASH_REWARDS',
  credit_limit: toDollars(TEMPORARY_LIMIT),
  approved_credit_limit: toDollars(LIMIT),
  total_balance: toDollars(spent()),
  available_credit: toDollars(TEMPORARY_LIMIT - spent()),
  pending_transactions: toDollars(spent(PURCHASES.slice(0, 1))),
  statement: {
    due_date: formatISO(addDays(clock.now(), 16), { representation: 'date' }),
    statement_balance: toDollars(spent(PURCHASES.slice(2))),
    minimum_due: 25,
  },
  is_autopay_enrolled: false,
  is_grovane_plus: false,
  has_linked_grovane_account: false,
  user_features: {
    can_view_cc_transactions: true,
    can_make_payment: true,
    can_set_up_autopay: true,
    can_view_activation_checklist: true,
  },
});

export const creditCard: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CREDIT_CARD_BASE_URL}`,
  routes: [
    get<CreditCardQuickScreenDetails>(QUICK_SCREEN_PATH, ({ customer }) =>
      customer.situation === 'checking only' ? { offer_type: 'CASH_REWARDS' } : null,
    ),
    get<CreditCardAccountReply>(
      CREDIT_CARD_PATHS.ACCOUNT,
      forOwnAccount('vantu_credit_card', 'accountId', ({ customer, params }) => ({
        account: accountOf(customer, params.accountId ?? ''),
      })),
    ),
    get<CreditCardsReply>(
      CREDIT_CARD_PATHS.CARDS,
      forOwnAccount('vantu_credit_card', 'accountId', () => ({ cards: CARDS })),
    ),
    get<CreditCardTransactionsPage>(
      CREDIT_CARD_PATHS.TRANSACTIONS,
      forOwnAccount('vantu_credit_card', 'accountId', ({ customer }) => ({
        transactions: transactionsOf(customer),
      })),
    ),
  ],
};
