import { randomUUID } from 'node:crypto';
import { readNow } from '@/core/api/baseQuery/commands';
import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { cryptoApplicationsApi } from '@/domain/crypto/cryptoApplicationsApi';
import { cryptoOrdersApi } from '@/domain/crypto/cryptoOrdersApi';
import { investAccountApi } from '@/domain/invest/investAccountApi';
import '@/domain/invest/investApi';
import { investApplicationApi } from '@/domain/invest/investApplicationApi';
import { investOrdersApi } from '@/domain/invest/investOrdersApi';
import { CARLOS, checkingOf, EVELYN, mailing_address, pocket } from './customers';
import { command, endpointNamed, heard, store, throughDesk, type Visits } from './harness';

export const NORA = { phone: '+12125550160', userId: 'user-2125550160' };
const THEO = { phone: '+12125550161', userId: 'user-2125550161' };

const coins = cryptoOrdersApi.endpoints;
const coinAccount = cryptoApplicationsApi.endpoints;
const coinApplication = { application_id: `crypto-application-1-${CARLOS.userId}` };

export const investor = { account_id: 'vantu_invest-2125550160' };
export const trades = investOrdersApi.endpoints;
const brokerage = investAccountApi.endpoints;
const orderOfShares = () =>
  ({
    ...investor,
    order_id: randomUUID(),
    type: 'MARKET',
    side: 'BUY',
    symbol: 'GRV',
    source: 'POCKET',
    pocket_id: checkingOf(NORA),
    amount: 10.07,
    amount_type: 'NOTIONAL',
    placed_outside_market_hours: false,
  }) as const;
/** It waits until tomorrow. */
async function orderShares() {
  const order = orderOfShares();
  const place = trades.placeInvestOrder.initiate(order, { track: false });
  await heard(() => store.dispatch(place).unwrap());
  return { ...investor, order_id: order.order_id };
}
const beneficiary = {
  name: 'Ana Quill',
  email: 'ana@example.com',
  phone: '+12125550199',
  type: 'PERSON',
  percentage: 1,
  dob: '1990-04-12',
} as const;

const investApplication = investApplicationApi.endpoints;
const begunApplication = async () => {
  const begin = investApplication.createApplication.initiate(undefined, { track: false });
  const { application } = await heard(() => store.dispatch(begin).unwrap());
  return { applicationId: application?.application_id ?? '', tcs: application?.tcs ?? [] };
};

export const investorVisits: Visits = {
  lookedFor: [
    [
      'coins that are bought again and again',
      EVELYN,
      [
        command(coins.createCryptoRecurringOrder, {
          ...pocket('checking'),
          target_currency: 'BTC',
          purchase_amount: 10,
          frequency: 'WEEKLY',
          start_date: '2031-05-04',
        }),
        command(coins.deleteCryptoRecurringOrder, async () => {
          const { recurring_orders } = await readNow(store, coins.getRecurringOrders, {
            symbols: ['BTC'],
          });
          return { recurring_order_id: recurring_orders[0]?.recurring_order_id ?? '' };
        }),
      ],
    ],
    [
      'a crypto account to open',
      CARLOS,
      [
        command(coinAccount.createCryptoOnboardingApplication, undefined),
        command(coinAccount.submitCryptoOnboardingApplicationAgreements, {
          ...coinApplication,
          tcs: {
            accepted_tcs: {
              zero_hash_tcs: {
                name: 'ZERO_HASH_USER_AGREEMENT',
                version: '4',
                url: '',
                accepted_at: '2031-05-04T12:00:00.000Z',
              },
            },
          },
        }),
        command(coinAccount.submitCryptoOnboardingApplication, coinApplication),
      ],
    ],
    [
      'shares',
      NORA,
      [
        command(brokerage.addToWatchlist, { ...investor, symbol: 'PLVR' }),
        command(brokerage.deleteFromWatchlist, { ...investor, symbol: 'PLVR' }),
        command(brokerage.addEditBeneficiary, { ...investor, beneficiaries: [beneficiary] }),
        command(brokerage.saveTrustedContact, {
          ...investor,
          trusted_contact: { full_name: 'Ana', email: 'ana@example.com', phone: '+12125550199' },
        }),
        command(trades.cancelInvestOrder, orderShares),
        command(trades.createInvestRecurringOrder, {
          ...investor,
          user_id: NORA.userId,
          symbol: 'GRV',
          amount: 10,
          pocket_id: checkingOf(NORA),
          frequency: 'WEEKLY',
          side: 'BUY',
          type: 'MARKET',
        }),
        command(trades.deleteInvestRecurringOrder, async () => {
          const held = await readNow(store, trades.getInvestRecurringOrders, investor);
          return { ...investor, recurring_order_id: held.recurring_orders[0]?.id ?? '' };
        }),
      ],
    ],
    [
      'a brokerage account to open',
      THEO,
      [
        command(investApplication.updateInvestApplicationData, async () => {
          const { applicationId } = await begunApplication();
          return {
            data: {
              applicationId,
              regulatory_status: 'NONE' as const,
              employment_status: 'RETIRED',
              yearly_income: 'LOW',
              networth: 'LOW',
            },
          };
        }),
        command(investApplication.submitInvestApplicationData, async () => {
          const { applicationId, tcs } = await begunApplication();
          return {
            applicationId,
            accepted_tcs: tcs.map((terms) => ({ ...terms, accepted_at: '' })),
          };
        }),
      ],
    ],
  ],
  others: [
    [
      'coins',
      EVELYN,
      [
        throughDesk(
          command(coins.createOrder, async () => {
            const estimate = coins.orderEstimate.initiate(
              {
                amount: 10,
                currency: 'USD',
                source: { currency: 'USD', type: 'POCKET', source_id: checkingOf(EVELYN) },
                destination: {
                  currency: 'BTC',
                  type: 'CRYPTOCURRENCY',
                  destination_id: checkingOf(EVELYN),
                },
              },
              { track: false },
            );
            return { quote_id: (await store.dispatch(estimate).unwrap()).quote_id };
          }),
          async () => ({
            type: 'crypto-order',
            cryptoId: selectCryptoEnrollmentId(store.getState()) ?? '',
            symbol: 'BTC',
            isSell: false,
            cents: 1000,
          }),
        ),
      ],
    ],
    [
      'an order for shares, and where an investor works',
      NORA,
      [
        throughDesk(command(trades.placeInvestOrder, orderOfShares()), async () => ({
          type: 'invest-order',
          accountId: investor.account_id,
          symbol: 'GRV',
          isSell: false,
          cents: 1007,
        })),
        command(endpointNamed('updateProfileUser'), { employer_address: { ...mailing_address } }),
      ],
    ],
  ],
};
