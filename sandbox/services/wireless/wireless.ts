import type {
  GigsConnectSession,
  GigsConnectSessionRequest,
  WirelessCarriersReply,
  WirelessCheckoutQuotes,
  WirelessOrder,
  WirelessPayment,
  WirelessPlan,
  WirelessPorting,
  WirelessPortingRequest,
  WirelessPortOutCredentials,
  WirelessSimCredentials,
  WirelessSubscription,
} from '@/domain/wireless/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  WIRELESS_PATHS as PATHS,
  WIRELESS_BASE_URL,
} from '../../../src/domain/wireless/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { del, get, patch, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { pocketsOf, toReply } from '../banking/pockets/pockets.ts';
import { upToDate } from '../banking/upToDate.ts';
import { devicesOf } from '../financialDevices/deviceLists.ts';
import { eSimsOf, transfersOf } from '../phoneNetwork/phoneNetwork.ts';
import { changeNumber, chooseNumber, giveUpNumber } from './porting.ts';
import { buyPlan, cancelPlan, resumePlan, setBackup } from './subscriptions.ts';
import { accountOf, ofOwn, PLAN, PLAN_ID, PRICE, toSubscription } from './wirelessAccount.ts';

const CARRIERS = [
  'Ace&Co Mobile',
  'Bluebell Mobile',
  'Bolt Wireless',
  'Cedar Cellular',
  'Farline',
  'Juniper Mobile',
  'Northbell',
  'Prairie Connect',
  'Sunbird Wireless',
  'Télé Rivage',
].map((name) => ({ name }));

const quotesFor = (customer: Customer): WirelessCheckoutQuotes => ({
  quote: { ...PRICE, plan_id: PLAN_ID },
  zarrowPockets: pocketsOf(customer)
    .map(toReply)
    .map((pocket) => ({ ...pocket, pocket_type: pocket.type })),
  financialDevices: devicesOf(customer),
});

export const wireless: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${WIRELESS_BASE_URL}`,
  routes: [
    get<WirelessPlan>(PATHS.AVAILABLE_PLAN, () => PLAN),
    get<WirelessCarriersReply>(PATHS.CARRIERS, () => CARRIERS),
    post<undefined, { wireless_id: string }>(PATHS.ACCOUNTS, ({ customer }) => {
      const account = accountOf(customer);
      account.isOpen = true;
      return { wireless_id: account.wirelessId };
    }),
    get<WirelessPlan>(
      PATHS.PLAN,
      ofOwn(() => PLAN),
    ),
    get<WirelessCheckoutQuotes>(
      PATHS.CHECKOUT_QUOTES,
      ofOwn(({ customer }) => quotesFor(customer)),
    ),
    get<WirelessSubscription>(
      PATHS.SUBSCRIPTION,
      ofOwn(({ customer }) => toSubscription(customer, accountOf(customer).line.read())),
    ),
    post<WirelessOrder, WirelessSubscription>(
      PATHS.SUBSCRIPTION,
      ofOwn(({ customer, body }) => buyPlan(customer, body.plan_id)),
    ),
    patch<{ financial_device_id: string }, WirelessSubscription>(
      PATHS.SUBSCRIPTION,
      ofOwn(({ customer, body }) => setBackup(customer, body.financial_device_id)),
    ),
    post<undefined, WirelessSubscription>(
      PATHS.CANCELLATION,
      ofOwn(({ customer }) => cancelPlan(customer)),
    ),
    del<undefined, WirelessSubscription>(
      PATHS.CANCELLATION,
      ofOwn(({ customer }) => resumePlan(customer)),
    ),
    post<WirelessPortingRequest, WirelessPorting>(
      PATHS.PORTING,
      ofOwn(({ customer, body }) => chooseNumber(customer, body)),
    ),
    patch<WirelessPortingRequest, WirelessPorting>(
      PATHS.PORTING,
      ofOwn(({ customer, body }) => changeNumber(customer, body)),
    ),
    del<undefined, WirelessPorting>(
      PATHS.PORTING,
      ofOwn(({ customer }) => giveUpNumber(customer)),
    ),
    get<WirelessSimCredentials>(
      PATHS.SIM_CREDENTIALS,
      ofOwn(({ state, customer }) => ({
        activationCode: `LPA:1$esim.example$${eSimsOf(state).issue(customer)}`,
      })),
    ),
    get<WirelessPayment[]>(
      PATHS.PAYMENTS,
      ofOwn(({ customer }) => accountOf(customer).payments),
    ),
    get<WirelessPortOutCredentials>(
      PATHS.PORT_OUT_CREDENTIALS,
      ofOwn(() => ({ accountNumber: '80417725', pin: '6093' })),
    ),
    post<GigsConnectSessionRequest, GigsConnectSession>(
      PATHS.CONNECT_SESSIONS,
      ofOwn(({ state, customer, headers, body }) => {
        const token = transfersOf(state).issue(customer);
        // In a browser the app may run anywhere, and only there somebody answers at its links.
        const { pathname, origin } = new URL(body.callbackUrl);
        const callbackUrl = (headers.get('origin') ?? origin) + pathname;
        const page = `http://${headers.get('host')}${STAND_IN_PATHS.PHONE_NETWORK}/transfer`;
        return {
          url: `${page}#${new URLSearchParams({ token, callback: callbackUrl })}`,
          callbackUrl,
        };
      }),
    ),
  ].map(upToDate),
  mayLack: [
    'phone_number',
    'activated_at',
    'current_period',
    'period_start',
    'period_end',
    // What a payment was made of; a quote always says it.
    '.plan',
    '.taxes',
    '.total',
    'tax_items',
    'plan_id',
    'financialDevices',
  ],
};
