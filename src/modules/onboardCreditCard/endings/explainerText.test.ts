import { getExplainerText } from './explainerText';

const rewards = { cashBackGrovane: 3, cashBackGrovanePlus: 5 };

test.each([
  [{ cardType: 'CASH_REWARDS', isGrovanePlus: false }, /^Earn 3% cash back/],
  [{ cardType: 'CASH_REWARDS', isGrovanePlus: true }, /you earn 5% cash back/],
  [{ cardType: 'CASH_REWARDS', isGrovanePlus: false, cashBackGrovane: 0 }, /^Earn --- cash back/],
  [
    { cardType: 'GROVANE_SPEND', isGrovanePlus: false, temporaryCreditLimit: 1500 },
    /^You can spend \$1,500 at Grovane/,
  ],
] as const)('a new card with %j', (card, text) => {
  expect(getExplainerText({ ...rewards, ...card })).toMatch(text);
});
