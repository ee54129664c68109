import { type CustomerSituation, orderItems, prioritizeItems } from './order';
import { DISCOVER_MORE_ROWS } from './rows';

const namesOf = (items: { name: string }[]) => items.map(({ name }) => name);

test('without wishes the default order holds, and ties keep their place', () => {
  expect(namesOf(orderItems(DISCOVER_MORE_ROWS, []))).toEqual([
    'PayLaterPurchasePower',
    'VantuCash',
    'VantuCashPlus',
    'CreditCard',
    'CreditScore',
    'CreditBuilder',
    'GlobalTransfer',
    'Crypto',
    'Invest',
    'Wireless',
    'GRVFivePercent',
  ]);
});

test('wishes come first, and those that can’t be shown leave no gap', () => {
  const shown = DISCOVER_MORE_ROWS.filter(({ name }) =>
    ['CreditScore', 'GlobalTransfer', 'Invest', 'Crypto'].includes(name),
  );
  expect(namesOf(orderItems(shown, ['CreditBuilder', 'GlobalTransfer', 'CreditScore']))).toEqual([
    'GlobalTransfer',
    'CreditScore',
    'Crypto',
    'Invest',
  ]);
});

const CHECKING: CustomerSituation = {
  isBankingActive: true,
  hasCreditBuilder: false,
  hasCreditInsights: false,
  hasLoans: false,
  cameForCreditBuilder: false,
  isPlusUser: false,
  hasPurchasePower: false,
  hasCreditCardOffer: false,
};

test.each<[string, Partial<CustomerSituation>, string[]]>([
  [
    'a plus customer',
    { isPlusUser: true },
    ['GRVFivePercent', 'CreditBuilder', 'CreditScore', 'GlobalTransfer'],
  ],
  [
    'offers of their own',
    { hasCreditInsights: true, hasPurchasePower: true, hasCreditCardOffer: true },
    [
      'CreditCard',
      'PayLaterPurchasePower',
      'GRVFivePercent',
      'VantuCashPlus',
      'CreditBuilder',
      'GlobalTransfer',
    ],
  ],
  [
    'a campaign, which counts more than plus',
    { hasLoans: true, cameForCreditBuilder: true, isPlusUser: true },
    ['GRVFivePercent', 'CreditBuilder', 'VantuCashPlus', 'CreditScore', 'GlobalTransfer'],
  ],
  [
    'no checking account',
    { isBankingActive: false, hasLoans: true },
    ['GRVFivePercent', 'VantuCash', 'CreditScore'],
  ],
])('%s', (_, situation, expected) => {
  expect(prioritizeItems({ ...CHECKING, ...situation })).toEqual(expected);
});
