import type { Statement, TaxDocument } from '@/domain/documents/endpoints';
import type { InvestPerformance } from '@/domain/invest/accountPerformance';
import { INVEST_HALDEN_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  INVEST_APPLICATION_PATHS as APPLICATIONS,
  type CitizenshipCountriesReply,
  INVEST_DOCUMENT_PATHS,
  INVEST_PORTFOLIO_PATH,
  type InvestAccountDetails,
  type InvestApplicationReply,
  type InvestApplicationSubmission,
  type InvestApplicationUpdate,
  type InvestBeneficiary,
  type InvestOrderDetails,
  type InvestOrderRequest,
  type InvestOrdersPage,
  type InvestPerformanceWindow,
  type InvestPortfolioData,
  type InvestRecurringOrderDetails,
  type InvestRecurringOrdersReply,
  type InvestTrustedContact,
  type InvestWatchlistItem,
  type NewInvestRecurringOrder,
  INVEST_ACCOUNT_PATHS as PATHS,
} from '../../../src/domain/invest/endpoints.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { type CustomerCall, del, get, patch, post, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { paperOf, statementsOf, taxDocumentsOf } from '../papers/papers.ts';
import { accountUserRoutes } from './accountUser.ts';
import {
  createApplication,
  readApplication,
  submitApplication,
  updateApplication,
} from './applications.ts';
import { accountOf, requireShare } from './brokerageAccount.ts';
import { instrumentRoutes } from './instruments.ts';
import { cancelOrder, listOrders, placeOrder, readOrder } from './orders.ts';
import { performance, portfolio, toWatched } from './portfolio.ts';
import { createRecurring, endRecurring, listRecurring, readRecurring } from './recurringOrders.ts';

const ofOwn = <Reply, Body = undefined>(answer: (call: CustomerCall<Body>) => Reply) =>
  forOwnAccount<Reply, Body>('vantu_invest', 'accountId', answer);

const accountRoutes = [
  get<InvestPortfolioData>(INVEST_PORTFOLIO_PATH, ofOwn(portfolio)),
  get<InvestPerformance>(
    PATHS.PERFORMANCE,
    ofOwn(({ customer, params }) =>
      performance(customer, params.window as InvestPerformanceWindow),
    ),
  ),
  get<Statement[]>(
    INVEST_DOCUMENT_PATHS.STATEMENTS,
    ofOwn((call) => statementsOf(call, 'vantu_invest')),
  ),
  get<TaxDocument[]>(
    INVEST_DOCUMENT_PATHS.TAX_DOCUMENTS,
    ofOwn((call) => taxDocumentsOf(call, 'vantu_invest')),
  ),
  get<{ url: string }>(
    PATHS.STATEMENT,
    ofOwn((call) => ({ url: paperOf(call, 'Trade confirmation') })),
  ),
  get<InvestAccountDetails>(
    PATHS.ACCOUNT,
    ofOwn(({ customer }) => accountOf(customer).details),
  ),

  get<{ watchlist: InvestWatchlistItem[] }>(
    PATHS.WATCHLIST,
    ofOwn(({ customer }) => ({
      watchlist: accountOf(customer).watchlist.map((symbol) => toWatched(customer, symbol)),
    })),
  ),
  post<{ symbol: string }, InvestWatchlistItem>(
    PATHS.WATCHLIST,
    ofOwn(({ customer, body }) => {
      const { watchlist } = accountOf(customer);
      const { symbol } = requireShare(body.symbol);
      if (!watchlist.includes(symbol)) watchlist.push(symbol);
      return toWatched(customer, symbol);
    }),
  ),
  del(
    PATHS.WATCHLIST_ITEM,
    ofOwn(({ customer, params }) => {
      const account = accountOf(customer);
      account.watchlist = account.watchlist.filter((symbol) => symbol !== params.symbol);
    }),
  ),

  get<{ beneficiaries: InvestBeneficiary[] }>(
    PATHS.BENEFICIARIES,
    ofOwn(({ customer }) => ({ beneficiaries: accountOf(customer).beneficiaries })),
  ),
  put<{ beneficiaries: InvestBeneficiary[] }>(
    PATHS.BENEFICIARIES,
    ofOwn(({ customer, body }) => {
      accountOf(customer).beneficiaries = body.beneficiaries;
    }),
  ),
  get<{ trusted_contact?: InvestTrustedContact }>(
    PATHS.TRUSTED_CONTACT,
    ofOwn(({ customer }) => ({ trusted_contact: accountOf(customer).trustedContact })),
  ),
  put<{ trusted_contact: InvestTrustedContact }>(
    PATHS.TRUSTED_CONTACT,
    ofOwn(({ customer, body }) => {
      accountOf(customer).trustedContact = body.trusted_contact;
    }),
  ),
];

const orderRoutes = [
  get<InvestOrdersPage>(
    PATHS.ORDERS,
    ofOwn(({ customer, query }) => listOrders(customer, query)),
  ),
  // What became of it is asked for by its id.
  post<InvestOrderRequest>(
    PATHS.ORDERS,
    ofOwn(({ customer, body }) => {
      placeOrder(customer, body);
    }),
  ),
  get<InvestOrderDetails>(
    PATHS.ORDER,
    ofOwn(({ customer, params }) => readOrder(customer, params.orderId)),
  ),
  del(
    PATHS.ORDER,
    ofOwn(({ customer, params }) => cancelOrder(customer, params.orderId)),
  ),
  get<InvestRecurringOrdersReply>(
    PATHS.RECURRING_ORDERS,
    ofOwn(({ customer }) => ({ recurring_orders: listRecurring(customer) })),
  ),
  {
    ...post<NewInvestRecurringOrder, InvestRecurringOrderDetails>(
      PATHS.RECURRING_ORDERS,
      ofOwn(({ customer, body }) => createRecurring(customer, body)),
    ),
    ignoresKeys: true,
  },
  get<InvestRecurringOrderDetails>(
    PATHS.RECURRING_ORDER,
    ofOwn(({ customer, params }) => readRecurring(customer, params.recurringOrderId)),
  ),
  del(
    PATHS.RECURRING_ORDER,
    ofOwn(({ customer, params }) => endRecurring(customer, params.recurringOrderId)),
  ),
];

const COUNTRIES = [
  { code: 'USA', name: 'United States' },
  { code: 'CAN', name: 'Canada' },
  { code: 'MEX', name: 'Mexico' },
  { code: 'PHL', name: 'Philippines' },
  { code: 'SLV', name: 'El Salvador' },
];

const applicationRoutes = [
  get<CitizenshipCountriesReply>(APPLICATIONS.CITIZENSHIP_COUNTRIES, () => ({
    countries: COUNTRIES,
  })),
  post<undefined, InvestApplicationReply>(APPLICATIONS.APPLICATIONS, ({ customer }) =>
    createApplication(customer),
  ),
  get<InvestApplicationReply>(APPLICATIONS.APPLICATION, ({ customer, params }) =>
    readApplication(customer, params.applicationId),
  ),
  patch<InvestApplicationUpdate, InvestApplicationReply>(
    APPLICATIONS.APPLICATION,
    ({ customer, params, body }) => updateApplication(customer, params.applicationId, body),
  ),
  patch<InvestApplicationSubmission, InvestApplicationReply>(
    APPLICATIONS.SUBMISSION,
    ({ customer, params, body }) => submitApplication(customer, params.applicationId, body),
  ),
];

export const invest: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${INVEST_HALDEN_BASE_URL}`,
  routes: [
    ...accountUserRoutes,
    ...instrumentRoutes,
    ...applicationRoutes,
    ...accountRoutes,
    ...orderRoutes,
  ].map(upToDate),
  mayLack: [
    'total_results',
    'logo',
    'logo_url',
    'balance_history',
    'available_for_trading_quantity',
    'cost_basis',
    'unrealized_PL',
    'unrealized_PL_percent',
    'unrealized_day_PL',
    'unrealized_day_PL_percent',
    'watchlist.percentage_change',
    'watchlist.price_change',
    'watchlist.market_price',
    'transactions.symbol',
    // Of a single order no more than its status is sure to come.
    '.side',
    '.transaction_date',
    '.client_display',
    '.trn_id',
    'quantity',
    'share_price',
    'trade_confirm_file_key',
    'pattern_day_trades',
    'pdt_restricted',
    'required_data',
    'recurring_orders.name',
  ],
};
