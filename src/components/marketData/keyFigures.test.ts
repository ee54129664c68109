import { keyFiguresOf } from './KeyInfoSection';

test.each([
  [undefined, ['BTC']],
  [{ last: 0, volume: 0 }, ['BTC']],
  [{ last: 71_337.9, volume: 29_248_551_300 }, ['BTC', '$71,337.90', '$29.25B']],
  [
    {
      last: 1,
      fundamentals: { market_cap: '$1.43T', high_52_weeks: 1_234_567, low_52_weeks: 0.5 },
    },
    ['BTC', '$1.00', '$1.43T', '$1,234,567.00', '$0.50'],
  ],
])('only what is known of a coin is listed: %j', (price, expected) => {
  expect(keyFiguresOf('btc', price).map(({ value }) => value)).toEqual(expected);
});
