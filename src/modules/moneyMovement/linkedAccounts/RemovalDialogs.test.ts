import { getRemoveDebitCardConfirmDialogBody } from './RemovalDialogs';

test.each([
  [false, false, 'for your Tamlo wallet.'],
  [false, true, 'for loan payments or your Tamlo wallet.'],
  [true, true, 'for transfers, loan payments or your Tamlo wallet.'],
])('a card of checking (%s) and loans (%s) is lost %s', (isBankingUser, isPayLaterUser, end) => {
  expect(getRemoveDebitCardConfirmDialogBody({ isBankingUser, isPayLaterUser })).toContain(end);
});
