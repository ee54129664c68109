import { screenAfterFunding } from './useAwaitFunding';

const card = { status: 'COMPLETED', funding_source: 'CARD' } as const;
const APPROVED = { name: 'QuilletOnboardingSuccessfulScreen' };

test('only money on a card leads to the card', () => {
  const onCard = { ...card, funding_amount: 1234.5 };
  expect(screenAfterFunding('CHECK', onCard)).toEqual({
    name: 'QuilletOnboardingSuccessCardScreen',
    params: { cardFundAmount: 1234.5 },
  });
  expect(screenAfterFunding('GLOBAL_TRANSFER', onCard)).toEqual(APPROVED);
  expect(screenAfterFunding('CHECK', { ...onCard, funding_source: 'BARCODE' })).toEqual(APPROVED);
  expect(screenAfterFunding('CHECK', card)).toEqual(APPROVED);
  expect(screenAfterFunding('CHECK')).toEqual(APPROVED);
});
