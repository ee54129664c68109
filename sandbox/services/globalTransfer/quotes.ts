import { formatISO } from 'date-fns';
import type {
  GlobalTransferQuoteRequest,
  GlobalTransferServiceOption,
} from '@/domain/globalTransfer/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { displayDataError, notFound, typeError } from '../../framework/ApiError.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { DESTINATIONS, type Destination } from './countries.ts';
import { centsLeftToSend, hasSentBefore } from './limits.ts';

type Way = keyof Destination['ways'];

type Terms = Pick<
  GlobalTransferServiceOption,
  'service_option_code' | 'service_option_category_name'
> & {
  name: string;
  feeCents: number;
  days: number;
  /** Part of the rate that the provider keeps. */
  margin: number;
  mostCents: number;
};

const TERMS: Record<Way, Terms> = {
  cash: {
    service_option_code: 'WILL_CALL',
    service_option_category_name: 'CASH_PICKUP',
    name: 'Cash at any location',
    feeCents: 399,
    days: 0,
    margin: 0.012,
    mostCents: 2_500_00,
  },
  shops: {
    service_option_code: 'WILLCALL_TO',
    service_option_category_name: 'CASH_PICKUP',
    name: 'Cash pickup',
    feeCents: 349,
    days: 0,
    margin: 0.01,
    mostCents: 1_000_00,
  },
  bank: {
    service_option_code: 'BANK_DEPOSIT',
    service_option_category_name: 'BANK_DEPOSIT',
    name: 'Bank deposit',
    feeCents: 299,
    days: 1,
    margin: 0,
    mostCents: 2_999_00,
  },
  wallet: {
    service_option_code: 'DIRECT_TO_ACCT',
    service_option_category_name: 'DIRECT_TO_ACCT',
    name: 'Mobile wallet',
    feeCents: 199,
    days: 0,
    margin: 0.004,
    mostCents: 800_00,
  },
  home: {
    service_option_code: 'HOME_DELIVERY',
    service_option_category_name: 'HOME_DELIVERY',
    name: 'Home delivery',
    feeCents: 599,
    days: 2,
    margin: 0.015,
    mostCents: 1_500_00,
  },
};
/** What a second bank or shop takes less, and how much less it pays out. */
const SECOND = { feeCents: 100, margin: 0.006, mostCents: 500_00 };
const FIRST_TRANSFER_DISCOUNT = { id: 'first-transfer', cents: 100 };
const LEAST_RECEIVED = 1;

export type Quote = GlobalTransferServiceOption & {
  request: GlobalTransferQuoteRequest;
  totalCents: number;
};

/** Every offer that was made, by its id. */
export const quotesOf = perCustomer(() => new Map<string, Quote>());

export function requireDestination(code: string | undefined): Destination {
  const destination = DESTINATIONS.find((each) => each.code === code);
  if (!destination) throw notFound('COUNTRY_NOT_FOUND');
  return destination;
}

export function quote(customer: Customer, request: GlobalTransferQuoteRequest) {
  if (!customer.profile.phone_number) throw displayDataError(400, 'PHONE_NUMBER_MISSING', '4102');
  const destination = requireDestination(request.destination_country_code);
  const rate = destination.rates[request.receive_currency_code];
  if (rate === undefined) throw typeError(400, 'UNKNOWN_CURRENCY');
  const { subdivisions } = destination;
  const subdivision = request.destination_country_subdivision_code;
  if (subdivisions && !subdivisions.some(({ code }) => code === subdivision)) {
    throw typeError(400, 'SUBDIVISION_MISSING');
  }
  const isBySent = request.quote_by === 'SEND_AMOUNT';
  const { value } = request.amount;
  if (!(value > 0)) throw typeError(400, 'INVALID_AMOUNT');
  if ((isBySent ? value : value / rate) > toDollars(centsLeftToSend(customer))) {
    throw displayDataError(400, 'SEND_LIMIT_REACHED', '4016');
  }
  if ((isBySent ? value * rate : value) < LEAST_RECEIVED) {
    throw displayDataError(400, 'RECEIVE_AMOUNT_MIN_FOR_DESTINATION_NOT_MET', '4015');
  }

  const offers = Object.entries(destination.ways).flatMap(([way, payers]) =>
    payers.map((payer, index) => makeOffer(customer, request, TERMS[way as Way], payer, index)),
  );
  const possible = offers.filter((offer) => offer !== undefined);
  for (const offer of possible) quotesOf(customer).set(offer.transaction_id, offer);
  return { transactions: possible.map(({ request: _, totalCents: __, ...offer }) => offer) };
}

/** Nothing where the payer doesn't pay out as much. */
function makeOffer(
  customer: Customer,
  request: GlobalTransferQuoteRequest,
  terms: Terms,
  payer: string,
  index: number,
): Quote | undefined {
  const { receive_currency_code: currency, quote_by, amount } = request;
  const destination = requireDestination(request.destination_country_code);
  const isLesser = index > 0;
  const market = destination.rates[currency] ?? 1;
  const margin = terms.margin + (isLesser ? SECOND.margin : 0);
  const fx_rate = currency === 'USD' ? 1 : Number((market * (1 - margin)).toFixed(4));
  const isBySent = quote_by === 'SEND_AMOUNT';
  const isBank = terms.service_option_code === 'BANK_DEPOSIT';
  const keptCents = isBank ? toCents(destination.bankFee ?? 0) : 0;
  // The receiver never gets less than was asked for.
  const sentCents = isBySent
    ? toCents(amount.value)
    : Math.ceil((toCents(amount.value) + keptCents) / fx_rate);
  const paidCents = isBySent ? Math.floor(sentCents * fx_rate) : toCents(amount.value) + keptCents;
  if (paidCents <= keptCents) return undefined;
  if (sentCents > (isLesser ? SECOND.mostCents : terms.mostCents)) return undefined;

  const discountCents = hasSentBefore(customer) ? 0 : FIRST_TRANSFER_DISCOUNT.cents;
  const feeCents = terms.feeCents - (isLesser ? SECOND.feeCents : 0) - discountCents;
  const usd = (cents: number) => ({ value: toDollars(cents), currency_code: 'USD' });
  const inCurrency = (cents: number) => ({ value: toDollars(cents), currency_code: currency });
  return {
    request,
    totalCents: sentCents + feeCents,
    transaction_id: `offer-${quotesOf(customer).size + 1}-${terms.service_option_code}-${index}`,
    service_option_code: terms.service_option_code,
    service_option_name: terms.name,
    service_option_category_name: terms.service_option_category_name,
    ...(payer && {
      service_option_routing_code: payer.toUpperCase().replace(/\W+/g, '_'),
      service_option_routing_name: payer,
    }),
    send_amount: {
      amount: usd(sentCents),
      fees: usd(feeCents),
      total: usd(sentCents + feeCents),
      ...(discountCents > 0 && {
        discounts_applied: { total_discount: { value: toDollars(discountCents) } },
      }),
    },
    receive_amount: {
      amount: inCurrency(paidCents),
      fees: inCurrency(keptCents),
      total: inCurrency(paidCents - keptCents),
      fx_rate,
      fx_rate_estimated: terms.service_option_code === 'HOME_DELIVERY',
    },
    expected_payout_date: formatISO(customer.clock.now() + terms.days * DAY_IN_MS, {
      representation: 'date',
    }),
    transaction_fee_discount_id: discountCents > 0 ? FIRST_TRANSFER_DISCOUNT.id : undefined,
  };
}
