import { screenAfterFunding } from './useAwaitFunding';

const card = { status: 'COMPLETED', funding_source: 'CARD' } as const;
const approved = { name: 'QuilletOnboardingSuccessfulScreen' };

test('only money on a card leads to the card', () => {
  const onCard = { ...card, funding_amount: 1234.5 };
  expect(screenAfterFunding('CHECK', onCard)).toEqual({
    name: 'QuilletOnboardingSuccessCardScreen',
    params: { cardFundAmount: 1234.5 },
  });
  expect(screenAfterFunding('GLOBAL_TRANSFER', onCard)).toEqual({
    name: 'QuilletGlobalTransferLoadingScreen',
  });
  expect(screenAfterFunding('GLOBAL_TRANSFER')).toEqual(approved);
  expect(screenAfterFunding('CHECK', { ...onCard, funding_source: 'BARCODE' })).toEqual(approved);
  expect(screenAfterFunding('CHECK', card)).toEqual(approved);
  expect(screenAfterFunding('CHECK')).toEqual(approved);
});
