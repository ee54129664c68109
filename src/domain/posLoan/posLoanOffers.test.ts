/*
 * Checks the offer helpers with made-up offers and devices: which devices an offer takes and which
 * page follows, which offers get a tag, and how the rhythm of payments is worded. Each case
 * changes only the fields it is about, on top of one valid offer.
 */
import type { PosLoanFinancialDevice } from '../transfers/accounts/posLoanFinancialDevice';
import type { PosLoanOffer } from './endpoints';
import { determinePosLoanOnboardingOfferSelectionNextScreen } from './nextPosLoanRoute';
import {
  formatOfferCadence,
  getDevicesFor,
  getPosLoanOfferTags,
  selectedOfferPaymentMethodsAllowed,
} from './posLoanOffers';

const offer = (changes: Partial<PosLoanOffer>): PosLoanOffer => ({
  offer_id: 'offer',
  apr: 10,
  total_amount: 110,
  total_interest_amount: 10,
  loan_principal_amount: 100,
  schedule: [],
  periodic_payment_amount: 55,
  number_of_payments: 2,
  cadence: 'MONTHS',
  rank_order: 1,
  allowed_payment_methods: [],
  ...changes,
});

const card: PosLoanFinancialDevice = { type: 'TAMLO', device_type: 'CARD', status: 'APPROVED' };
const bank: PosLoanFinancialDevice = { ...card, device_type: 'BANK_ACCOUNT' };
/**
 * Of a kind that some offers take, so that only its state can keep it out of `usable`.
 */
const expired: PosLoanFinancialDevice = { ...card, state: 'EXPIRED' };

// The last row has an offer that names no kinds and so falls back to a debit card.
test.each([
  [['ACH', 'DEBIT'], [card, bank], 'PosLoanOnboardingPaymentTypeSelectionScreen'],
  [['ACH'], [bank], 'PosLoanOnboardingAchManualEntryScreen'],
  [['BANK_ACCOUNT'], [bank], 'PosLoanOnboardingAchManualEntryScreen'],
  [['DEBIT'], [card], 'PosLoanOnboardingDebitCardEntryScreen'],
  [[], [card], 'PosLoanOnboardingDebitCardEntryScreen'],
] as const)('an offer that takes %j is paid by that alone', (kinds, usable, page) => {
  // The copy turns the readonly tuple that `as const` makes into the mutable array the offer type
  // asks for.
  const chosen = offer({ allowed_payment_methods: [...kinds] });
  expect(getDevicesFor(chosen, [expired, card, bank]).usable).toEqual(usable);
  const allowed = selectedOfferPaymentMethodsAllowed(chosen);
  expect(determinePosLoanOnboardingOfferSelectionNextScreen(allowed).name).toBe(page);
});

test('a low payment that comes more often isn’t the lowest', () => {
  // A month has about 4.35 weeks, so 20 a week comes to about 87, more than 60 a month. Both cost
  // 10 in interest, and the earlier offer wins the tie. The free one is left out of both
  // comparisons despite its payment of 5.
  const tags = getPosLoanOfferTags([
    offer({ offer_id: 'free', apr: 0, total_interest_amount: 0, periodic_payment_amount: 5 }),
    offer({ offer_id: 'weekly', cadence: 'WEEKS', periodic_payment_amount: 20 }),
    offer({ offer_id: 'monthly', periodic_payment_amount: 60 }),
  ]);
  expect(tags).toEqual({
    zeroInterest: ['free'],
    lowestInterest: 'weekly',
    lowestPayment: 'monthly',
  });
});

test.each([
  ['MONTHS', 3, 6, 'a month, 6 times'],
  ['BIWEEKLY', 3, 6, 'every two weeks, 6 times'],
  ['MONTHS', 18, 1, 'a month, 18 times'],
])(
  'all payments are told of: %s, %i, of which %i are scheduled',
  (cadence, count, length, expected) => {
    // A schedule at least as long as the count decides: 6 entries beat a count of 3. A single
    // entry against 18 doesn't, so 18 is told.
    const schedule = Array.from({ length }, () => ({ due_date: '2026-07-15', amount_due: 20 }));
    expect(formatOfferCadence(offer({ cadence, number_of_payments: count, schedule }))).toBe(
      expected,
    );
  },
);
