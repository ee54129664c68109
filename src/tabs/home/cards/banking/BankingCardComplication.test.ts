import { type RingBalances, useBankingCardComplicationProgress } from './BankingCardComplication';

test.each<[number | undefined, number | undefined, ReturnType<typeof progressOf>]>([
  [0, 0, { name: 'AddMoney' }],
  [50, 0, { name: 'Spend', progress: 1 }],
  [0, 20, { name: 'Save', progress: 1 }],
  [30, 10, { name: 'Split', progress: 0.75 }],
  [undefined, 20, { name: 'AddMoney' }],
  // Overdrawn: the ring has no room for less than nothing.
  [-10, 40, { name: 'Split', progress: 0 }],
  [-50, 10, { name: 'AddMoney' }],
])('the ring for %s to spend and %s saved', (spendBalance, saveBalance, expected) => {
  expect(progressOf({ spendBalance, saveBalance })).toEqual(expected);
});

const progressOf = ({ spendBalance, saveBalance }: RingBalances) =>
  useBankingCardComplicationProgress({
    spendBalance,
    saveBalance,
    totalBalance:
      spendBalance === undefined || saveBalance === undefined
        ? undefined
        : spendBalance + saveBalance,
  });
