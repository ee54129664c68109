import type {
  CryptoAgreements,
  CryptoApplication,
  CryptoApplicationsReply,
  CryptoOrder,
  CryptoOrderEstimateRequest,
  CryptoOrdersReply,
  CryptoPortfolio,
  CryptoQuote,
  CryptoRecurringOrder,
  CryptoRecurringOrdersReply,
  NewCryptoRecurringOrder,
} from '@/domain/crypto/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { CRYPTO_BASE_URL, CRYPTO_PATHS as PATHS } from '../../../src/domain/crypto/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { LateReading } from '../../framework/LateReading.ts';
import { perCustomer } from '../../framework/perState.ts';
import { type CustomerCall, del, get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import {
  acceptAgreements,
  createApplication,
  readApplication,
  readApplications,
  submitApplication,
} from './applications.ts';
import { accountOf, portfolioOf } from './cryptoAccount.ts';
import { findOrder, placeOrder } from './orders.ts';
import { quoteOrder } from './quotes.ts';
import { cancelRecurring, createRecurring, listRecurring } from './recurringOrders.ts';

/** Those who keep the coins list an order a moment after it is placed. */
const listingOf = perCustomer(({ clock }) => new LateReading<CryptoOrder[]>(clock));

const ofOwn = <Reply>(answer: (call: CustomerCall) => Reply) =>
  forOwnAccount('vantu_crypto', 'cryptoId', answer);

export const crypto: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CRYPTO_BASE_URL}`,
  routes: [
    get<CryptoPortfolio>(
      PATHS.PORTFOLIO,
      ofOwn(({ customer, query }) => portfolioOf(customer, query.period)),
    ),
    get<CryptoOrdersReply>(
      PATHS.ACCOUNT_ORDERS,
      ofOwn(({ customer }) => ({ orders: listingOf(customer).read(accountOf(customer).orders) })),
    ),
    post<CryptoOrderEstimateRequest, CryptoQuote>(PATHS.ESTIMATES, ({ customer, body }) =>
      quoteOrder(customer, body),
    ),
    post<{ quote_id: string }, CryptoOrder>(PATHS.ORDERS, ({ customer, body }) => {
      listingOf(customer).hold(accountOf(customer).orders);
      return placeOrder(customer, body.quote_id);
    }),
    get<CryptoOrder>(PATHS.ORDER, ({ customer, params }) => findOrder(customer, params.orderId)),

    get<CryptoRecurringOrdersReply>(PATHS.RECURRING_ORDERS, ({ customer, query }) => {
      const symbols = query.symbols?.split(',') ?? [];
      return {
        recurring_orders: listRecurring(customer).filter((order) =>
          symbols.includes(order.target_currency),
        ),
      };
    }),
    post<NewCryptoRecurringOrder, CryptoRecurringOrder>(
      PATHS.RECURRING_ORDERS,
      ({ customer, body }) => createRecurring(customer, body),
    ),
    del(PATHS.RECURRING_ORDER, ({ customer, params }) =>
      cancelRecurring(customer, params.recurringOrderId),
    ),

    get<CryptoApplicationsReply>(PATHS.APPLICATIONS, ({ customer }) => ({
      applications: readApplications(customer),
    })),
    post<undefined, CryptoApplication>(PATHS.APPLICATIONS, ({ customer }) =>
      createApplication(customer),
    ),
    get<CryptoApplication>(PATHS.APPLICATION, ({ customer, params }) =>
      readApplication(customer, params.applicationId),
    ),
    // These two go by what the body names.
    post<CryptoAgreements, CryptoApplication>(PATHS.APPLICATION_AGREEMENTS, ({ customer, body }) =>
      acceptAgreements(customer, body),
    ),
    post<{ application_id: string }, CryptoApplication>(
      PATHS.APPLICATION_SUBMISSION,
      ({ customer, body }) => submitApplication(customer, body.application_id),
    ),
  ]
    .map(upToDate)
    .map(playsWebsites),
  mayLack: [
    'source.amount',
    'destination.amount',
    '.usd_value',
    'historical_balances',
    'period_change_amount_usd',
    'period_change_percent',
    'total_change_amount_usd',
    'total_change_percent',
    'average_price',
    'order_id',
    'finxact_transaction_id',
    'next_date',
  ],
};
