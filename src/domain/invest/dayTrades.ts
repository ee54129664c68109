import { currentDate, isSameYearMonthDay } from '@/core/dates/dateArithmetic';
import type { InvestAccountDetails, InvestTransaction } from './endpoints';

/** Above it, in dollars, customers may trade within a day as often as they like. */
const FREE_FROM = 25_000;
/** The next one would make a day trader of the customer. */
const LAST_FREE_COUNT = 3;

interface Trades {
  /** Those in the share. */
  orders?: InvestTransaction[];
  isSell: boolean;
  account?: InvestAccountDetails;
  /** As the app has counted them, which the brokerage does later. */
  counted: number;
  /** What the account is worth now. */
  balance?: number;
}

/** Whether an order would be a day trade: a sale of what was bought today. And what the rules make of it. */
export function judgeDayTrade({ orders = [], isSell, account, counted, balance = 0 }: Trades) {
  const [latest] = orders
    .filter(({ status = '' }) => ['FILLED', 'PARTIAL_FILL'].includes(status))
    .map(({ side, transaction_date = '' }) => ({ side, date: new Date(transaction_date) }))
    .filter(({ date }) => isSameYearMonthDay(date, currentDate()))
    .sort((one, other) => other.date.getTime() - one.date.getTime());
  const isDayTrade = isSell && latest?.side === 'BUY';
  const count = Math.max(counted, account?.pattern_day_trades ?? 0);
  return {
    count,
    isDayTrade,
    shouldShowModal: count === LAST_FREE_COUNT && !isDayTrade,
    shouldShowWarningAndDisableSell: count >= LAST_FREE_COUNT && isDayTrade,
    isPatternDayTradeRestricted: account?.pdt_restricted === true && balance <= FREE_FROM,
  };
}
