import { TZDate } from '@date-fns/tz';
import {
  MARKET_DATA_BASE_URL,
  MARKET_DATA_BASE_VERSION,
} from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  MARKET_DATA_PATHS,
  type MarketDataPrices,
} from '../../../src/domain/marketData/endpoints.ts';
import { notFound } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { stocks } from './stocks.ts';

const OPENS_AT = 9.5;
const CLOSES_AT = 16;

/** Stocks trade on weekdays, without regard to holidays. */
function isExchangeOpen(now: number): boolean {
  const date = new TZDate(now, 'America/New_York');
  const hour = date.getHours() + date.getMinutes() / 60;
  const isWeekday = date.getDay() >= 1 && date.getDay() <= 5;
  return isWeekday && hour >= OPENS_AT && hour < CLOSES_AT;
}

export const marketData: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${MARKET_DATA_BASE_URL}/${MARKET_DATA_BASE_VERSION}`,
  routes: [
    get<MarketDataPrices>(
      MARKET_DATA_PATHS.LATEST_PRICES.replace(':type', 'equities'),
      ({ customer, query }) => {
        const stock = stocks.find(({ symbol }) => symbol === query.symbols);
        if (!stock) throw notFound('SYMBOL_NOT_FOUND');
        const is_open = isExchangeOpen(customer.clock.now());
        return { prices: [{ last: toDollars(stock.now), exchange: { is_open } }] };
      },
    ),
  ],
};
