import { subDays, subMinutes } from 'date-fns';
import { judgeDayTrade } from './dayTrades';
import type { InvestTransaction } from './endpoints';

const now = new Date('2031-05-06T15:00:00');
beforeEach(() => {
  jest.useFakeTimers({ now });
});

const order = (
  side: InvestTransaction['side'],
  at: Date,
  status: InvestTransaction['status'] = 'FILLED',
) => ({ id: at.toISOString(), side, status, transaction_date: at.toISOString() });
const bought = order('BUY', subMinutes(now, 30));

test.each<[string, InvestTransaction[], boolean]>([
  ['bought today', [order('SELL', subMinutes(now, 60)), bought], true],
  ['bought and sold again', [order('SELL', subMinutes(now, 10)), bought], false],
  ['bought yesterday', [order('BUY', subDays(now, 1))], false],
  ['a buy that was rejected', [order('BUY', subMinutes(now, 5), 'REJECTED')], false],
])('a sale of what was %s', (_, orders, isDayTrade) => {
  expect(judgeDayTrade({ orders, isSell: true, counted: 0 }).isDayTrade).toBe(isDayTrade);
  expect(judgeDayTrade({ orders, isSell: false, counted: 0 }).isDayTrade).toBe(false);
});

test('the higher count decides, and whoever has reached the limit can’t sell again today', () => {
  const account = { pattern_day_trades: 2 };
  const judge = (counted: number, isSell: boolean) =>
    judgeDayTrade({ orders: [bought], isSell, account, counted });
  expect(judge(5, true)).toMatchObject({ count: 5, shouldShowWarningAndDisableSell: true });
  expect(judge(0, true).shouldShowWarningAndDisableSell).toBe(false);
  expect([judge(3, false).shouldShowModal, judge(4, false).shouldShowModal]).toEqual([true, false]);
});

test.each([
  [25_000, true],
  [25_000.01, false],
])('a day trader with %d dollars', (balance, isRestricted) => {
  const account = { pdt_restricted: true };
  expect(judgeDayTrade({ isSell: false, account, counted: 0, balance })).toMatchObject({
    isPatternDayTradeRestricted: isRestricted,
  });
});
