import { useRef, useState } from 'react';
import { isReplyLost } from '@/core/api/lostReply';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { dollarsToPennies } from '@/core/format/currency';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import type { AppStore } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { selectUserId } from '@/core/store/slices/userSlice';
import { waitAtMost } from '@/core/time/delay';
import { THIRTY_SEC_IN_MS } from '@/core/time/timeConstants';
import { selectVantuDebitPocket } from '@/domain/banking/pockets/pocketSelectors';
import type {
  InvestOrderDetails,
  InvestOrderRequest,
  InvestOrderStatus,
} from '@/domain/invest/endpoints';
import {
  investOrdersApi,
  useGetInvestOrderQuery,
  useGetInvestRecurringOrderQuery,
} from '@/domain/invest/investOrdersApi';
import type { InvestPendingOrder } from '@/domain/invest/pendingOrder';
import { marketDataApi } from '@/domain/marketData/marketDataApi';
import { orderRefusal, type Payment } from '@/domain/transfers/execution/createPaymentDesk';
import type { Trail } from '@/domain/transfers/execution/paymentKinds';
import { refreshTouched } from '@/domain/transfers/execution/traces/lookForTraces';
import { useOrderPlacement } from '@/domain/transfers/progress/useOrderPlacement';
import { createUuid } from '@/platform/createUuid';
import type { InvestRoutes } from '../routes';
import './strings';

const logger = new EnhancedLogger({ namespace: 'InvestOrderConfirmation', teamTag: 'INVST' });

const { placeInvestOrder, createInvestRecurringOrder } = investOrdersApi.endpoints;
const { getMarketDataLatestPrices } = marketDataApi.endpoints;
const untracked = { track: false };

type Resolution = InvestRoutes['InvestOrderResolution'];

interface Options {
  order: InvestPendingOrder;
  /** What customers call the share. */
  name: string;
  onPlaced: (placed: Pick<Resolution, 'orderId' | 'recurringOrderId' | 'recurringFailure'>) => void;
  /** Nothing was bought or sold, or nobody knows. The order's id is empty while none was sent. */
  onFailed: (words: ErrorModalPayload, result: { orderId: string; mayBeMade: boolean }) => void;
}

/** Buys or sells shares, and waits until that is done. */
export function usePlaceInvestOrder({ order, name, onPlaced, onFailed }: Options) {
  const store = useAppStore();
  // The order of this visit, however often it is tried.
  const [screenKey] = useState(createUuid);
  const lastId = useRef('');
  const polling = {
    pollingMaxIteration: 8,
    continuePollingIfError: true,
    maxLimitReachedReturnsLatestData: true,
  };
  const [pollOrder] = usePromisifiedPolling({
    query: useGetInvestOrderQuery,
    ...polling,
    // The buys that are to follow are set up only once the first is made. Whoever has to ask for them anew buys again.
    pollingMaxIteration: order.recurring ? 60 : polling.pollingMaxIteration,
  });
  const [pollRecurring] = usePromisifiedPolling({
    query: useGetInvestRecurringOrderQuery,
    ...polling,
  });
  const placement = useOrderPlacement({
    product: 'Invest',
    logger,
    refusals: REFUSALS,
    saleRefusalHeader: 'investSellErrorHeading',
    onPlaced,
    onFailed(words, failure) {
      if (words) onFailed(words, { orderId: lastId.current, ...failure });
    },
  });

  /** An order that was placed once it has ended, as far as it can. Otherwise nothing: its page looks again. */
  async function awaitEnd(placed: Placed): Promise<InvestOrderDetails | undefined> {
    const { order_id, account_id, isMarketOpen } = placed;
    const ends = isMarketOpen ? ENDS : [...ENDS, 'NEW'];
    const hasEnded = ({ status }: InvestOrderDetails) => ends.includes(status);
    const reading = pollOrder({ order_id, account_id }, hasEnded).catch(() => undefined);
    // So many readings take far longer where replies are slow, and the loader is up meanwhile.
    const latest = await waitAtMost(THIRTY_SEC_IN_MS, reading);
    return latest && hasEnded(latest) ? latest : undefined;
  }

  /** What was bought stays bought, whatever becomes of the buys that are to follow. */
  async function repeat({ account_id }: Placed, accountId: string) {
    const plan = {
      account_id,
      pocket_id: accountId,
      user_id: selectUserId(store.getState()),
      symbol: order.symbol,
      amount: order.amount,
      frequency: order.frequency,
      side: 'BUY',
      type: 'MARKET',
    } as const;
    const { data, error } = await store.dispatch(
      createInvestRecurringOrder.initiate(plan, untracked),
    );
    if (!data) {
      logger.error('Error creating a recurring investment', { error });
      const recurringFailure = isReplyLost(error) ? ('unknown' as const) : ('refused' as const);
      return { recurringOrderId: '', recurringFailure };
    }
    const args = { recurring_order_id: data.id, account_id };
    await pollRecurring(args, ({ status }) => status === 'ACTIVE').catch(() => undefined);
    return { recurringOrderId: data.id };
  }

  /** @param amount Dollars: less than was asked for, where the card's bank allows no more. */
  async function place(amount: number) {
    const state = store.getState();
    const account_id = selectInvestEnrollmentId(state);
    const account = order.sourceOrDestinationAccount;
    if (!account_id || !account) return;
    const card = order.side === 'BUY' && account.isDebitCard ? account : undefined;
    const checking = selectVantuDebitPocket(selectUserId(state))(state);
    const isSell = order.side === 'SELL';
    const cents = dollarsToPennies(amount);
    const trail: Trail = {
      type: 'invest-order',
      cents,
      accountId: account_id,
      symbol: order.symbol,
      isSell,
      isRepeated: order.recurring,
    };
    let isMarketOpen = false;
    const toPayment = (): Payment => {
      const market = readIsMarketOpen(store, order.symbol);
      return {
        name: JSON.stringify([
          'invest',
          isSell,
          order.symbol,
          account.id,
          order.amountType === 'ALL' ? 'all' : cents,
        ]),
        amount,
        payee: name,
        trail,
        check: 'as often as asked',
        screenKey,
        async send(order_id) {
          lastId.current = order_id;
          isMarketOpen = await market;
          const request: InvestOrderRequest = {
            order_id,
            account_id,
            type: 'MARKET',
            source: 'POCKET',
            side: order.side,
            symbol: order.symbol,
            pocket_id: card ? (checking?.pocket_id ?? '') : account.id,
            amount,
            amount_type: order.amountType,
            debit_card_funding_id: card && placement.funding.getFundingId(),
            placed_outside_market_hours: !isMarketOpen,
          };
          return store.dispatch(placeInvestOrder.initiate(request, untracked)).unwrap();
        },
      };
    };
    await placement.place({
      card,
      amount,
      toPayment,
      async follow() {
        const placed = { order_id: lastId.current, account_id, isMarketOpen };
        const ended = await awaitEnd(placed);
        refreshTouched(store, trail);
        const { status, quantity } = ended ?? {};
        if (status === 'REJECTED') throw orderRefusal('rejected');
        // What has traded anything was made, also if the rest of it was canceled.
        if (status === 'CANCELED' && !quantity) throw orderRefusal('canceled');
        const result = { orderId: placed.order_id, recurringOrderId: '' };
        if (!order.recurring) return result;
        // The first buy may yet be refused, and the account would be charged from then on all the same.
        if (!ended) return { ...result, recurringFailure: 'refused' as const };
        return { ...result, ...(await repeat(placed, account.id)) };
      },
    });
  }
  return { ...placement, place };
}

type Placed = {
  order_id: string;
  account_id: string;
  isMarketOpen: boolean;
};

/** A closed market leaves an order new until it opens. */
const ENDS: InvestOrderStatus[] = ['FILLED', 'PARTIAL_FILL', 'REJECTED', 'CANCELED'];

const REFUSALS = {
  INSUFFICIENT_FUNDS: 'investOrderNoFundsText',
  INSUFFICIENT_HOLDING: 'investOrderNoHoldingText',
  ACCOUNT_FROZEN: 'investOrderFrozenText',
};

/** Read anew for each order. What can't be read counts as closed, so that nobody waits for a trade. */
async function readIsMarketOpen({ dispatch }: AppStore, symbol: string): Promise<boolean> {
  const { data } = await dispatch(
    getMarketDataLatestPrices.initiate(
      { symbol, type: 'equities' },
      { subscribe: false, forceRefetch: true },
    ),
  );
  return data?.prices[0]?.exchange?.is_open === true;
}
