import { type Debts, findRemovalRefusal } from './removals';

const loan = (name: string, paidFrom?: string) => ({
  name,
  auto_pay: paidFrom ? { payment_source_id: paidFrom } : undefined,
});
const creditLine = { linked_account_id: 'bank' };

test.each<[string, Debts, RegExp | undefined]>([
  ['no debts', { loans: [] }, undefined],
  [
    'loans paid otherwise',
    { creditLine: {}, loans: [loan('Bike', 'other'), loan('TV')] },
    undefined,
  ],
  ['its only loan', { loans: [loan('Bike', 'bank')] }, /^Fairway pays your Bike loan/],
  ['one of two loans', { loans: [loan('TV'), loan('Bike', 'bank')] }, /^Fairway pays at least one/],
  ['the credit card', { loans: [], creditCardPayer: 'bank' }, /pays your credit card/],
  ['the credit builder', { loans: [], creditBuilderPayer: 'bank' }, /pays your credit builder/],
  ['a credit line and a loan', { creditLine, loans: [loan('Bike', 'bank')] }, /credit line/],
])('an account with %s', (_, debts, reason) => {
  const refusal = findRemovalRefusal('bank', 'Fairway', debts);
  expect(refusal?.body).toEqual(reason && expect.stringMatching(reason));
});
