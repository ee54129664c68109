import { templateTs1 } from '@/core/strings/templateTs1';
import { formatCadence as formatOwnCadence } from '../loans/formatCadence';
import type { PosLoanFinancialDevice } from '../transfers/accounts/posLoanFinancialDevice';
import { Cadence, type PosLoanApplication, type PosLoanOffer } from './endpoints';
import './strings';

export const getSelectedOffer = (offerId?: string, offers: PosLoanOffer[] = []) =>
  offers.find((offer) => offerId !== undefined && offer.offer_id === offerId);

/** The lender names the chosen offer, or leaves no other. */
export const getChosenOfferId = ({
  selected_offer_id,
  offers = [],
}: Pick<PosLoanApplication, 'selected_offer_id' | 'offers'>) =>
  selected_offer_id ?? (offers.length === 1 ? offers[0]?.offer_id : undefined);

/** With what kinds of payment method an offer may be paid. Where it names none, a debit card is asked for. */
export function selectedOfferPaymentMethodsAllowed(offer?: PosLoanOffer) {
  const { allowed_payment_methods: named = [] } = offer ?? {};
  const kinds = offer && named.length === 0 ? ['DEBIT'] : named;
  return {
    isPocketsAllowed: kinds.includes('POCKET'),
    isAchAllowed: kinds.includes('ACH') || kinds.includes('BANK_ACCOUNT'),
    isDebitAllowed: kinds.includes('DEBIT'),
  };
}

const isExpired = ({ state }: PosLoanFinancialDevice) => state === 'EXPIRED';

/** What the applicant has that an offer takes, and which of it has run out. */
export function getDevicesFor(offer: PosLoanOffer | undefined, devices: PosLoanFinancialDevice[]) {
  const { isAchAllowed, isDebitAllowed } = selectedOfferPaymentMethodsAllowed(offer);
  const taken = devices.filter(({ device_type }) =>
    device_type === 'CARD' ? isDebitAllowed : isAchAllowed,
  );
  return {
    usable: taken.filter((device) => !isExpired(device)),
    expired: taken.filter(isExpired),
  };
}

const DAYS_A_MONTH = 365.25 / 12;

/** How many payments fall into a month. */
const PAYMENTS_A_MONTH: Record<string, number> = {
  MONTHS: 1,
  MONTHLY: 1,
  BIWEEKLY: DAYS_A_MONTH / 14,
  WEEKS: DAYS_A_MONTH / 7,
  WEEKLY: DAYS_A_MONTH / 7,
  DAYS: DAYS_A_MONTH,
};

const costAMonth = ({ cadence, periodic_payment_amount }: PosLoanOffer) =>
  periodic_payment_amount * (PAYMENTS_A_MONTH[cadence] ?? 1);

const findLowest = (offers: PosLoanOffer[], figure: (offer: PosLoanOffer) => number) =>
  offers.length === 0
    ? undefined
    : offers.reduce((lowest, offer) => (figure(offer) < figure(lowest) ? offer : lowest)).offer_id;

/** What sets offers apart, by their ids. One without interest has no other tag. */
export function getPosLoanOfferTags(offers: PosLoanOffer[]) {
  const withInterest = offers.filter(({ apr }) => apr !== 0);
  return {
    zeroInterest: offers.filter(({ apr }) => apr === 0).map(({ offer_id }) => offer_id),
    lowestInterest: findLowest(withInterest, (offer) => offer.total_interest_amount),
    lowestPayment: findLowest(withInterest, costAMonth),
  };
}

export const isVostrelCadence = (cadence: string): cadence is Cadence => cadence in Cadence;

const VOSTREL_CADENCES = {
  MONTHS: 'posLoanCadenceMonths',
  WEEKS: 'posLoanCadenceWeeks',
  DAYS: 'posLoanCadenceDays',
} as const satisfies Record<Cadence, string>;

/**
 * How often an offer asks for a payment, and how many times: by its schedule, which is what the customer pays, unless that
 * tells the first payment alone.
 */
export function formatOfferCadence({
  cadence,
  number_of_payments: count,
  schedule = [],
}: Pick<PosLoanOffer, 'cadence' | 'number_of_payments' | 'schedule'>): string {
  const scheduled = schedule.length >= count ? schedule.length : 0;
  return isVostrelCadence(cadence)
    ? templateTs1(VOSTREL_CADENCES[cadence], { payments: String(scheduled || count) })
    : formatOwnCadence(cadence, count, scheduled);
}
