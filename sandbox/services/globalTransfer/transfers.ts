import type {
  GlobalTransferDetails,
  GlobalTransferHistoryEntry,
  GlobalTransferOrder,
  GlobalTransferReceipt,
  GlobalTransferShortcut,
  GlobalTransferStatus,
  GlobalTransferUpdate,
  ReceiverName,
} from '@/domain/globalTransfer/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { displayDataError, notFound, typeError } from '../../framework/ApiError.ts';
import { toCents, toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book, type Entry, replaceEntry } from '../banking/ledger/ledger.ts';
import {
  checkingOf,
  type Pocket,
  requireFunds,
  requireOwnPocket,
} from '../banking/pockets/pockets.ts';
import { OUTCOME, outcomeOf } from '../banking/transfers/outcomes.ts';
import { SentCode } from '../identity/SentCode.ts';
import { toCountry } from './countries.ts';
import { depositFieldsOf } from './depositFields.ts';
import { diligenceFor } from './diligence.ts';
import { centsLeftToSend } from './limits.ts';
import { type Quote, quotesOf, requireDestination } from './quotes.ts';

type Transfer = { id: string; quote: Quote; known: Partial<GlobalTransferUpdate>; code?: SentCode };

type Sent = GlobalTransferHistoryEntry &
  Pick<GlobalTransferUpdate, 'send_amount' | 'receive_currency_code'> & {
    reference_number: string;
    status: GlobalTransferStatus;
    target_account_display_number?: string;
    /** As it stands on the account; missing for what was sent before the state began. */
    booked?: { pocket: Pocket; entry: Entry };
  };

type Transfers = {
  underWay: Map<string, Transfer>;
  spent: Set<string>;
  /** The latest first. */
  sent: Sent[];
};

export const transfersOf = perCustomer(
  ({ situation }): Transfers => ({
    underWay: new Map(),
    spent: new Set(),
    sent: situation === 'two of each' ? ['8841', '2057'].map(sentToJoseLuna) : [],
  }),
);

/** Father and son have one name, and their accounts at one bank. */
const sentToJoseLuna = (lastDigits: string, index: number): Sent => ({
  reference_number: `77320018${lastDigits}`,
  status: 'COMPLETED',
  destination_country_code: 'MEX',
  receiver: { first_name: 'José', last_name: 'Luna' },
  service_option_code: 'BANK_DEPOSIT',
  service_option_routing_code: 'BANCO_SIERRA_AZUL',
  service_option_routing_name: 'Banco Sierra Azul',
  target_account_profile_id: `account-before-${index + 1}`,
  target_account_display_number: lastDigits,
  send_amount: { value: 150, currency_code: 'USD' },
  receive_currency_code: 'MXN',
});

/** The money is at the shops, or on its way to the account, this soon. */
const PENDING_AFTER_MS = 60_000;

/** An offer is good for one transfer, and a denied one for none. */
function requireOffer(customer: Customer, transactionId: string): Quote {
  const quote = quotesOf(customer).get(transactionId);
  if (!quote) throw notFound('OFFER_NOT_FOUND');
  if (transfersOf(customer).spent.has(transactionId)) throw typeError(409, 'OFFER_SPENT');
  return quote;
}

export function updateTransfer(customer: Customer, update: GlobalTransferUpdate) {
  const quote = requireOffer(customer, update.transaction_id);
  const { underWay } = transfersOf(customer);
  const transfer = underWay.get(update.transaction_id) ?? {
    id: `transfer-${customer.userId}-${underWay.size + 1}`,
    quote,
    known: {},
  };
  if (!update.receiver.name.first_name || !update.receiver.name.last_name) {
    throw typeError(422, 'RECEIVER_NAME_MISSING');
  }
  const { target_account, target_account_profile_id } = update;
  const isForeignAccount =
    target_account_profile_id !== undefined &&
    !transfersOf(customer).sent.some(
      (sent) => sent.target_account_profile_id === target_account_profile_id,
    );
  if (isForeignAccount) throw notFound('ACCOUNT_NOT_FOUND');
  const isWrong = depositFieldsOf(update).some(({ key, regex }) => {
    const entry = target_account?.find((each) => `targetAccount.${each.key}` === key);
    return entry && regex && !new RegExp(regex).test(entry.value);
  });
  if (isWrong) throw typeError(422, 'INVALID_TARGET_ACCOUNT');

  transfer.known = update;
  underWay.set(update.transaction_id, transfer);
  return { global_transfer_id: transfer.id };
}

export function findTransfer(customer: Customer, id: string | undefined): Transfer {
  const transfer = [...transfersOf(customer).underWay.values()].find((each) => each.id === id);
  if (!transfer) throw notFound('TRANSFER_NOT_FOUND');
  return transfer;
}

const sendCentsOf = ({ quote }: Pick<Transfer, 'quote'>) => toCents(quote.send_amount.amount.value);

export const diligenceOf = (transfer: Transfer) => diligenceFor(sendCentsOf(transfer));

/** The provider pays nothing out before it knows all that it asked for. */
function requireComplete(transfer: Transfer) {
  const { known } = transfer;
  const answered = new Set(known.diligence?.map(({ key }) => key));
  if (diligenceOf(transfer).some(({ key }) => !answered.has(key))) {
    throw typeError(422, 'DILIGENCE_MISSING');
  }
  if (known.target_account_profile_id) return;
  const given = new Set(known.target_account?.map(({ key }) => `targetAccount.${key}`));
  const isMissing = depositFieldsOf({
    destination_country_code: transfer.quote.request.destination_country_code,
    service_option_code: transfer.quote.service_option_code,
  }).some(({ key }) => {
    if (key.startsWith('targetAccount.')) return !given.has(key);
    if (key.includes('mobilePhone')) return !known.receiver?.phone_number;
    return !known.receiver?.address;
  });
  if (isMissing) throw typeError(422, 'DEPOSIT_FIELDS_MISSING');
}

export function completeTransfer(
  customer: Customer,
  order: GlobalTransferOrder,
): GlobalTransferReceipt {
  const quote = requireOffer(customer, order.transaction_id);
  const transfer = findTransfer(customer, order.global_transfer_id);
  if (transfer.quote !== quote) throw notFound('TRANSFER_NOT_FOUND');
  requireComplete(transfer);
  const checking = checkingOf(customer);
  const pocketId = order.pocket_id || checking?.pocket_id || '';
  const pocket = requireOwnPocket(customer, pocketId);
  requireFunds(pocket, toDollars(quote.totalCents));
  if (sendCentsOf(transfer) > centsLeftToSend(customer)) {
    throw displayDataError(400, 'SEND_LIMIT_REACHED', '4016');
  }
  const outcome = outcomeOf(quote.send_amount.amount.value);
  if (outcome === OUTCOME.RISK) {
    transfersOf(customer).spent.add(quote.transaction_id);
    throw typeError(403, 'GLOBAL_TRANSFER_RISK_DENIED');
  }
  if (outcome === OUTCOME.SEND_NEEDS_TYPED_CODE) {
    requireCode(customer, transfer, order.verification_metadata?.verification_data.otp);
  }
  return send(customer, transfer, pocket);
}

/** Texts a code when none comes with the order, also another one in place of the last. */
function requireCode(customer: Customer, transfer: Transfer, otp: string | undefined) {
  if (otp === undefined || !transfer.code) {
    transfer.code = new SentCode(customer);
    throw typeError(403, 'STEP_UP_REQUIRED', {
      verification_id: `verification-${transfer.id}`,
      global_transfer_id: transfer.id,
    });
  }
  const refusal = transfer.code.refusalOf(otp);
  if (refusal === 'wrong') throw typeError(400, 'STEP_UP_INCORRECT_INPUT');
  if (refusal === 'expired') throw typeError(400, 'STEP_UP_EXPIRED');
  if (refusal) throw typeError(400, 'STEP_UP_MAX_ATTEMPTS_MET');
}

const nameOf = (name: ReceiverName) =>
  [name.first_name, name.middle_name, name.last_name, name.second_last_name]
    .filter(Boolean)
    .join(' ');

function send(customer: Customer, { quote, known }: Transfer, pocket: Pocket) {
  const { spent, sent } = transfersOf(customer);
  const receiver = known.receiver?.name ?? { first_name: '', last_name: '' };
  const reference_number = `77${String(4_190_331 + sent.length * 7919).padStart(8, '0')}`;
  const { request, expected_payout_date } = quote;
  const details: GlobalTransferDetails = {
    reference_number,
    status: 'STARTED',
    service_option_code: quote.service_option_code,
    service_option_routing_name: quote.service_option_routing_name,
    expected_delivery_date: expected_payout_date,
    receiver_name: nameOf(receiver),
    destination_country_name: requireDestination(request.destination_country_code).name,
    send_amount: quote.send_amount,
    receive_amount: quote.receive_amount,
    fx_rate: quote.receive_amount.fx_rate,
  };
  spent.add(quote.transaction_id);
  const entry = book(customer, pocket, {
    description: nameOf(receiver),
    category: 'Transfer',
    source_type: 'GLOBAL_TRANSFER',
    trn_code: TRN_CODE.GLOBAL_TRANSFER,
    cents: -quote.totalCents,
    global_transfer_details: details,
    is_cancelable: true,
  });
  const account = known.target_account?.find(({ description }) => !description)?.value;
  const earlier = sent.find(
    (each) =>
      known.target_account_profile_id !== undefined &&
      each.target_account_profile_id === known.target_account_profile_id,
  );
  const made: Sent = {
    reference_number,
    status: 'STARTED',
    destination_country_code: request.destination_country_code,
    receiver,
    service_option_code: quote.service_option_code,
    service_option_routing_code: quote.service_option_routing_code,
    service_option_routing_name: quote.service_option_routing_name,
    ...(quote.service_option_code !== 'WILL_CALL' && {
      target_account_profile_id: earlier?.target_account_profile_id ?? `account-${sent.length + 1}`,
      target_account_display_number: earlier?.target_account_display_number ?? account?.slice(-4),
    }),
    send_amount: quote.send_amount.amount,
    receive_currency_code: request.receive_currency_code,
    booked: { pocket, entry },
  };
  sent.unshift(made);
  const now = customer.clock.now();
  const isAtOnce = quote.service_option_category_name === 'DIRECT_TO_ACCT';
  plan(customer, now + PENDING_AFTER_MS, (at) => turn(customer, made, 'PENDING', at));
  // Who collects cash does so on the next day.
  const arrivesAt = isAtOnce ? now + 2 * PENDING_AFTER_MS : now + DAY_IN_MS;
  plan(customer, arrivesAt, (at) => turn(customer, made, 'COMPLETED', at));
  return { reference_number, expected_payout_date };
}

function turn(customer: Customer, made: Sent, status: Sent['status'], at: number) {
  const { booked, status: before } = made;
  const details = booked?.entry.global_transfer_details;
  if (!booked || !details || before === 'CANCELED') return;
  const status_updated_at = new Date(at).toISOString();
  const next = {
    ...booked.entry,
    global_transfer_details: { ...details, status, status_updated_at },
    is_cancelable: status === 'PENDING',
  };
  replaceEntry(customer, booked.entry, [next]);
  booked.entry = next;
  made.status = status;
}

/** Gives back all that was paid, fee and all. */
export function cancelTransfer(customer: Customer, referenceNumber: string) {
  const made = transfersOf(customer).sent.find(
    ({ reference_number }) => reference_number === referenceNumber,
  );
  if (!made) throw notFound('TRANSFER_NOT_FOUND');
  const { booked, status } = made;
  if (!booked || status === 'COMPLETED' || status === 'CANCELED') {
    throw typeError(409, 'NOT_CANCELABLE');
  }
  turn(customer, made, 'CANCELED', customer.clock.now());
  book(customer, booked.pocket, {
    description: 'Refunded transfer abroad',
    category: 'Transfer',
    source_type: 'GLOBAL_TRANSFER',
    trn_code: TRN_CODE.GLOBAL_TRANSFER_REFUND,
    cents: toCents(booked.entry.amount),
    originatingId: booked.entry.trn_id,
  });
}

export const historyOf = (customer: Customer): GlobalTransferHistoryEntry[] =>
  transfersOf(customer).sent.map(
    ({
      reference_number,
      send_amount,
      receive_currency_code,
      target_account_display_number,
      booked,
      ...row
    }) => row,
  );

const COLORS = ['Blue', 'Green', 'Orange', 'Purple'];

/**
 * Everybody and every country that money was sent to, the latest first. Two accounts under one name are two people.
 */
export function shortcutsOf(customer: Customer): GlobalTransferShortcut[] {
  const { sent } = transfersOf(customer);
  const keyOf = ({ receiver, destination_country_code, target_account_profile_id = '' }: Sent) =>
    `${nameOf(receiver)} ${destination_country_code} ${target_account_profile_id}`;
  const people = [...new Map(sent.toReversed().map((each) => [keyOf(each), each])).values()]
    .toReversed()
    .slice(0, 5);
  const countries = [...new Set(sent.map((each) => each.destination_country_code))].slice(0, 3);
  return [
    ...people.map(
      (made, index): GlobalTransferShortcut => ({
        type: 'RECENT_RECIPIENT',
        monogram_color_name: COLORS[index % COLORS.length],
        receiver: made.receiver,
        destination_country_code: made.destination_country_code,
        send_amount: made.send_amount,
        receive_currency_code: made.receive_currency_code,
        service_option_code: made.service_option_code,
        service_option_routing_code: made.service_option_routing_code,
        target_account_profile_id: made.target_account_profile_id,
        target_account_display_number: made.target_account_display_number,
      }),
    ),
    ...countries.map((code): GlobalTransferShortcut => {
      const { name, emoji, flag } = toCountry(requireDestination(code));
      return {
        type: 'RECENT_COUNTRY',
        emoji,
        flag,
        display_name: name,
        destination_country_code: code,
      };
    }),
  ];
}
