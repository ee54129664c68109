/*
 * Checks the pocket rules for order, rates and goal progress, and which notices a customer still
 * sees. The notices are read from storage before and after being put away.
 */
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import {
  dismissedDisputeKey,
  dismissedRefundKey,
  pocketRefundNotDismissed,
  pocketResolvedDisputeNotDismissed,
} from './dismissedNotices';
import { safeToAPY, toSplitAPYWithLabel } from './pocketInterest';
import { calculateGoalProgress, savePocketSortFunction } from './pocketRules';

test('pockets come by kind, then by name; unknown kinds first', () => {
  // The type 'New' isn't in the order list, so its index is -1 and it comes before Spending at 0.
  const order = ['PosLoan A', 'Saving B', 'Spending Z', 'Saving A', 'New A'].map((text) => {
    const [type = '', name = ''] = text.split(' ');
    return { type, name };
  });
  expect(order.sort(savePocketSortFunction).map(({ type, name }) => `${type} ${name}`)).toEqual([
    'New A',
    'Spending Z',
    'Saving A',
    'Saving B',
    'PosLoan A',
  ]);
});

test.each([
  [{ value: 4 }, '4.00%'],
  [{ value: 0 }, '0.00%'],
  [{ value: null, defaultValue: 'N/A' }, 'N/A'],
])('the rate %j reads %s', (rate, text) => expect(safeToAPY(rate)).toBe(text));

test('a split rate has one percent sign', () =>
  expect(toSplitAPYWithLabel(1, 4.25)).toBe('1.00 – 4.25% APY'));

// 375 of 1500 is 0.25; 250 of 100 is held at 1 and -5 at 0. Without a goal amount the progress is
// 0, and nothing is divided by zero.
test.each([
  [1500, 375, 0.25],
  [100, 250, 1],
  [100, -5, 0],
  [undefined, 50, 0],
])('a goal of %s with %s', (goalAmount, goalBalance, progress) =>
  expect(calculateGoalProgress({ goalAmount, goalBalance })).toBe(progress),
);

test('a won dispute and a refund are told of until the notice is put away', async () => {
  const dispute = (dispute_id: string, is_in_favor_of_card_holder: boolean) => ({
    dispute_id,
    is_resolved: true,
    is_in_favor_of_card_holder,
  });
  // The lost dispute comes first in the list, to show that it is passed over though it is
  // resolved.
  const pocket = {
    disputes: [dispute('lost', false), dispute('first', true), dispute('second', true)],
    loan_purchase_refund_details: { last_refund_trn_id: 7 },
  };
  const notices = async () => [
    (await pocketResolvedDisputeNotDismissed(pocket, 'me'))?.dispute_id,
    (await pocketRefundNotDismissed(pocket, 'me'))?.last_refund_trn_id,
  ];
  expect(await notices()).toEqual(['first', 7]);

  // Any stored value puts a notice away, since only null counts as not dismissed. With 'first'
  // gone, the next won dispute takes its turn.
  await setItemInAsyncStorage(dismissedDisputeKey('me', 'first'), 'true');
  await setItemInAsyncStorage(dismissedRefundKey('me', 7), 'true');
  expect(await notices()).toEqual(['second', undefined]);
});
