import { randomUUID } from 'node:crypto';
import type {
  InitiatePayment,
  PairingState,
  PaymentSession,
  WalletActivityPage,
  WalletCard,
  WalletTransaction,
} from '@/domain/wallet/endpoints';
import { PAYMENTS_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { PAYMENTS_PATHS } from '../../../src/domain/wallet/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { notFound } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { buyWithCard } from '../banking/ledger/cardPurchases.ts';
import { upToDate } from '../banking/upToDate.ts';
import { buyWithCreditCard } from '../creditCard/cardPurchases.ts';
import { earnBonus } from '../points/bonuses.ts';
import { earnByPurchase, pointsFor } from '../points/purchasePoints.ts';
import { requirePayingCard } from './walletCards.ts';

type Payment = Omit<WalletTransaction, 'state'> & { card_id: string };

type Session = Omit<PaymentSession['payment'], 'session_id'>;

type Held = {
  sessions: Map<string, Session>;
  payments: Payment[];
};

const AMOUNT = 23.87;
/** The register goes on whether or not the app asks how it goes. */
const MS_AT_REGISTER = 2000;

/** How the register answers is part of the code that it shows. */
type Ending =
  | PairingState
  /** The register has done its part, and the card's bank says no. */
  | 'DECLINED';
const ENDINGS: [sign: string, ending: Ending | undefined][] = [
  ['CANCEL', 'CANCELLED'],
  ['REFUSE', 'REFUSED'],
  ['DECLINE', 'DECLINED'],
  // This register never answers.
  ['SILENT', undefined],
];

const heldOf = perCustomer((customer): Held => {
  const payments = Array.from({ length: 24 }, (_, index) => ({
    transaction_id: `wallet-payment-${index + 1}`,
    session_id: `wallet-session-${index + 1}`,
    card_id: 'wallet-card-fairway',
    created_ts: new Date(customer.clock.now() - (index * 2 + 0.5) * DAY_IN_MS).toISOString(),
    merchant: index % 5 === 4 ? undefined : 'Grovane',
    location: index % 3 === 0 ? 'Online' : 'Springdale, AR',
    pre_refund_amount: 12.4 + index * 7.15,
    cashback: index % 4 === 1 ? 0.62 : 0,
    total_points: index % 4 === 2 ? 120 : 0,
    transaction_type: 'Purchase',
    channel: index % 3 === 0 ? 'ECOMM' : 'STORE',
  }));
  return {
    sessions: new Map(),
    payments: cameWith(customer, 'vantu_wallet') ? payments : [],
  };
});

const PURCHASE = { merchant: 'Grovane', amount: AMOUNT };

/** Takes the money where the card has it, and gives the payment's points: other banks' accounts are their business. */
function charge(customer: Customer, card: WalletCard): number {
  if (card.cc_card_type) {
    return buyWithCreditCard(customer, PURCHASE, card.last_4).reward_details?.points ?? 0;
  }
  const cents = toCents(AMOUNT);
  if (card.banking_card_product_token) {
    buyWithCard(customer, PURCHASE);
  } else {
    const purchase = { merchant: PURCHASE.merchant, category: 'Shopping', cents };
    plan(customer, customer.clock.now() + DAY_IN_MS, () =>
      earnByPurchase(customer, purchase, 'Wallet'),
    );
  }
  return pointsFor(cents);
}

/** The register has sent its bill. The card may have been frozen since it was chosen. */
function pay(customer: Customer, card: WalletCard, session_id: string): PairingState {
  let total_points: number;
  try {
    total_points = charge(customer, requirePayingCard(customer, card.card_id));
  } catch {
    return 'REFUSED';
  }
  heldOf(customer).payments.unshift({
    transaction_id: `wallet-payment-${session_id}`,
    session_id,
    card_id: card.card_id,
    created_ts: new Date(customer.clock.now()).toISOString(),
    merchant: PURCHASE.merchant,
    location: 'Springdale, AR',
    pre_refund_amount: AMOUNT,
    total_points,
    transaction_type: 'Purchase',
    channel: 'STORE',
  });
  earnBonus(customer, 'wallet');
  return 'CONFIRMED';
}

/** The shop takes a day to settle a payment, which earns its points only then. */
const toTransaction = (
  customer: Customer,
  { card_id: _, total_points, ...payment }: Payment,
): WalletTransaction =>
  Date.parse(payment.created_ts) + DAY_IN_MS > customer.clock.now()
    ? { ...payment, state: 'PENDING' }
    : { ...payment, state: 'SETTLED', total_points };

const PAGE = 10;

export const payments: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${PAYMENTS_BASE_URL}`,
  mayLack: ['payment.amount', 'merchant', 'location', 'cashback', 'total_points'],
  routes: [
    post<InitiatePayment, PaymentSession>(PAYMENTS_PATHS.PAYMENT, ({ customer, body }) => {
      const card = requirePayingCard(customer, body.card_id);
      const { card_id } = card;
      const session_id = randomUUID();
      const session: Session = { card_id, session_status: 'CREATED' };
      const ending = ENDINGS.find(([sign]) => body.qr_code.includes(sign));
      const last = ending ? ending[1] : 'CONFIRMED';
      if (last) {
        plan(customer, customer.clock.now() + MS_AT_REGISTER, () => {
          const isDeclined = last === 'DECLINED';
          if (isDeclined) session.transaction_status = last;
          session.session_status =
            last === 'CONFIRMED'
              ? pay(customer, card, session_id)
              : isDeclined
                ? 'CONFIRMED'
                : last;
        });
      }
      heldOf(customer).sessions.set(session_id, session);
      return { payment: { session_id, ...session } };
    }),
    get<PaymentSession>(`${PAYMENTS_PATHS.PAYMENT}/:id`, ({ customer, params }) => {
      const session = heldOf(customer).sessions.get(params.id ?? '');
      if (!session) throw notFound('PAYMENT_SESSION_NOT_FOUND');
      return {
        payment: {
          session_id: params.id ?? '',
          ...(session.session_status === 'CONFIRMED' && {
            amount: AMOUNT,
            transaction_status: 'AUTHORIZED',
          }),
          ...session,
        },
      };
    }),
    get<WalletActivityPage>(
      `${PAYMENTS_PATHS.ACTIVITY}/:walletId`,
      forOwnAccount('vantu_wallet', 'walletId', ({ customer, query }) => {
        const ofCard = heldOf(customer).payments.filter(
          ({ card_id }) => !query.card_id || card_id === query.card_id,
        );
        const start = Number(query.cursor ?? 0);
        const end = start + Number(query.limit ?? PAGE);
        return {
          payments: {
            data: ofCard.slice(start, end).map((payment) => toTransaction(customer, payment)),
            // The last page has its own once more.
            cursor: end < ofCard.length ? String(end) : query.cursor,
          },
        };
      }),
    ),
  ].map(upToDate),
};
