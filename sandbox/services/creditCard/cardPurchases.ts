import { addDays } from 'date-fns';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { typeError } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import type { CardPurchase } from '../banking/ledger/cardPurchases.ts';
import { isAt } from '../offers/rewardsOffers.ts';
import { cardAccountOf, openedAtOf, payingCardOf, requireCredit } from './cardAccount.ts';
import { addStatementCredit } from './cardPayments.ts';
import { CASH_BACK, WELCOME_BONUS } from './cardRewards.ts';
import { addPurchase } from './cardTransactions.ts';

const bonusOf = perCustomer(() => ({ spentCents: 0, isEarned: false }));

/** The bonus comes once, for a new account that spends enough in its first days. */
function countForBonus(customer: Customer, cents: number) {
  const bonus = bonusOf(customer);
  const { card_type } = cardAccountOf(customer, '');
  const { cash_back, min_spend, number_of_days } = WELCOME_BONUS[card_type];
  const endsAt = addDays(openedAtOf(customer), number_of_days).getTime();
  const isNew = !cameWith(customer, 'vantu_credit_card') && customer.clock.now() < endsAt;
  bonus.spentCents += cents;
  if (!isNew || bonus.isEarned || bonus.spentCents < toCents(min_spend)) return;
  bonus.isEarned = true;
  plan(customer, customer.clock.now() + DAY_IN_MS, () =>
    addStatementCredit(customer, toCents(cash_back), 'Welcome bonus'),
  );
}

/** Something bought with the credit card, unless that is declined. */
export function buyWithCreditCard(
  customer: Customer,
  purchase: CardPurchase,
  paidWith = payingCardOf(customer)?.card_last_4,
) {
  const { card_type, is_grovane_plus } = cardAccountOf(customer, '');
  const cents = toCents(purchase.amount);
  const isAtGrovane = isAt({ ...purchase, cents }, 'Grovane');
  if (!paidWith || (card_type === 'GROVANE_SPEND' && !isAtGrovane)) {
    throw typeError(422, 'CARD_DECLINED');
  }
  requireCredit(customer, purchase.amount);
  const atGrovane = is_grovane_plus ? CASH_BACK.grovanePlus : CASH_BACK.grovane;
  const percentage = isAtGrovane ? atGrovane : CASH_BACK.anywhere;
  countForBonus(customer, cents);
  return addPurchase(customer, purchase, { paidWith, percentage });
}
