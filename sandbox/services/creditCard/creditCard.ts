import type {
  ActivationCode,
  CreditCardAccountReply,
  CreditCardAutopay,
  CreditCardPayment,
  CreditCardProfileReply,
  CreditCardShippingStatus,
  CreditCardSpendingInsights,
  CreditCardStatementDocument,
  CreditCardStatementsReply,
  CreditCardsReply,
  CreditCardTransactionsPage,
  GrovanePlusLink,
} from '@/domain/creditCard/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS as PATHS,
} from '../../../src/domain/creditCard/endpoints.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { type CustomerCall, del, get, post, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { issueChatToken } from '../chat/cardIssuer.ts';
import { requireDevice } from '../financialDevices/deviceLists.ts';
import { setOwnCardState } from '../wallet/walletCards.ts';
import { applicationRoutes } from './applicationRoutes.ts';
import { setAutopay } from './autopay.ts';
import { nextPaymentDate } from './bills.ts';
import {
  activateCard,
  canHaveAutopay,
  cardAccountOf,
  cardOf,
  linkGrovanePlus,
  replaceCard,
  requireOwed,
  shippingOf,
} from './cardAccount.ts';
import { cancelPayment, payCard } from './cardPayments.ts';
import { pageOf, search, transactionsOf } from './cardTransactions.ts';
import { holdReadings, readAccount, readAutopay, readCards, readTransactions } from './readings.ts';
import { insightsOf } from './spendingInsights.ts';
import { documentOf, statementsOf } from './statements.ts';

const own = <Reply, Body = undefined>(answer: (call: CustomerCall<Body>) => Reply) =>
  forOwnAccount<Reply, Body>('vantu_credit_card', 'accountId', answer);

/** The same for a command, which shows a moment later. */
const command = <Reply, Body = undefined>(answer: (call: CustomerCall<Body>) => Reply) =>
  own<Reply, Body>((call) => {
    holdReadings(call.customer);
    return answer(call);
  });

const freeze = (frozen: boolean) =>
  command(({ customer, params }) => {
    const card = cardOf(customer, params.cardId);
    card.frozen = frozen;
    setOwnCardState(customer, 'credit', card.card_last_4, frozen ? 'BLOCKED' : 'ACTIVE');
  });

const replace = command(({ customer, params }) => {
  setOwnCardState(customer, 'credit', cardOf(customer, params.cardId).card_last_4, 'REMOVED');
  replaceCard(customer, params.cardId);
});

const REFUSED_CODE = '000000';

export const creditCard: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CREDIT_CARD_BASE_URL}`,
  routes: [
    ...applicationRoutes,
    get<CreditCardAccountReply>(
      PATHS.ACCOUNT,
      own(({ customer, params }) => ({ account: readAccount(customer, params.accountId) })),
    ),
    get<CreditCardProfileReply>(
      PATHS.PROFILE,
      own(({ customer: { profile } }) => {
        const {
          address1 = '',
          city = '',
          state = '',
          postal_code = '',
        } = profile.mailing_address ?? profile.home_address ?? {};
        return {
          account_profile: {
            mailing_address: { address1, city, state, postal_code, country_code: 'USA' },
          },
        };
      }),
    ),
    get<{ token: string }>(
      PATHS.ISSUER_TOKEN,
      own((call) => issueChatToken(call)),
    ),
    post<GrovanePlusLink>(
      PATHS.GROVANE_PLUS,
      command(({ customer, body }) => {
        if (body.email.startsWith('stranger@')) throw notFound('MEMBERSHIP_NOT_FOUND');
        linkGrovanePlus(customer);
      }),
    ),

    get<CreditCardsReply>(
      PATHS.CARDS,
      own(({ customer }) => ({
        // What is false is left out.
        cards: readCards(customer).map((card) => ({
          ...card,
          active: card.active || undefined,
          frozen: card.frozen || undefined,
        })),
      })),
    ),
    get<CreditCardShippingStatus>(
      PATHS.SHIPPING,
      own(({ customer }) => shippingOf(customer)),
    ),
    post<ActivationCode>(
      PATHS.ACTIVATE,
      command(({ customer, params, body }) => {
        if (body.activation_code === REFUSED_CODE) throw typeError(400, 'WRONG_ACTIVATION_CODE');
        activateCard(customer, params.cardId);
      }),
    ),
    post(PATHS.FREEZE, freeze(true)),
    post(PATHS.UNFREEZE, freeze(false)),
    post(PATHS.REPLACE, replace),
    post(PATHS.REPORT_LOST, replace),
    post(PATHS.REPORT_STOLEN, replace),

    get<CreditCardTransactionsPage>(
      PATHS.SEARCH,
      own(({ customer, query }) => pageOf(search(readTransactions(customer), query), query.cursor)),
    ),
    get<{ merchants: string[] }>(
      PATHS.MERCHANTS,
      own(({ customer }) => ({
        merchants: [
          ...new Set(
            transactionsOf(customer)
              .filter(({ type }) => type === 'PURCHASE')
              .map(({ client_display }) => client_display.title),
          ),
        ].sort(),
      })),
    ),
    get<CreditCardTransactionsPage>(
      PATHS.TRANSACTIONS,
      own(({ customer, query }) => pageOf(readTransactions(customer), query.cursor)),
    ),
    get<CreditCardSpendingInsights>(
      PATHS.INSIGHTS,
      own(({ customer, query }) => insightsOf(transactionsOf(customer), query)),
    ),

    get<CreditCardStatementsReply>(
      PATHS.STATEMENTS,
      own(({ customer }) => ({ statements: statementsOf(customer) })),
    ),
    get<CreditCardStatementDocument>(
      PATHS.STATEMENT_DOCUMENT,
      own(({ customer, params }) => documentOf(customer, params.statementId)),
    ),

    get<{ is_eligible: boolean }>(
      PATHS.AUTOPAY_ELIGIBILITY,
      own(({ customer }) => ({ is_eligible: canHaveAutopay(customer) })),
    ),
    get<CreditCardAutopay>(
      PATHS.AUTOPAY,
      own(({ customer }) => {
        const autopay = readAutopay(customer);
        if (!autopay) throw notFound('NO_AUTOPAY');
        return { ...autopay, next_payment_date: nextPaymentDate(customer) };
      }),
    ),
    put<CreditCardAutopay, CreditCardAutopay>(
      PATHS.AUTOPAY,
      command(({ customer, body }) => {
        requireDevice(customer, body.financial_device_id);
        if (!canHaveAutopay(customer)) throw typeError(403, 'NOT_ELIGIBLE');
        setAutopay(customer, body);
        return { ...body, next_payment_date: nextPaymentDate(customer) };
      }),
    ),
    del(
      PATHS.AUTOPAY,
      command(({ customer }) => setAutopay(customer)),
    ),

    post<CreditCardPayment>(
      PATHS.PAYMENTS,
      command(({ customer, body }) => {
        requireOwed(customer, body.amount);
        payCard(customer, body, () => cardAccountOf(customer, '').total_balance);
      }),
    ),
    del(
      PATHS.PAYMENT,
      command(({ customer, params }) => cancelPayment(customer, params.paymentId)),
    ),
  ].map(upToDate),
  mayLack: [
    'account_profile',
    'account.card_type',
    'account.credit_limit',
    'account.approved_credit_limit',
    'account.available_credit',
    'account.pending_transactions',
    'statement.due_date',
    'past_due_days',
    'card_last_4',
    'open_date',
    'shipment_date',
    'delivery_date',
    'postal_code',
    'country_code',
    'transactions.category',
    'transaction_date',
    'client_display.description',
    'client_display.details',
    'reward_details',
    'location',
    'total_previous_spend',
    'next_payment_date',
  ],
};
