import { type HistoryRoute, resetParentHistory } from './useTransferCompletionCallback';

const history: HistoryRoute[] = [
  { name: 'Tabs' },
  {
    name: 'Wireless',
    state: { routes: [{ name: 'Plans' }, { name: 'Checkout', params: { planId: 'old' } }] },
  },
  { name: 'MoveMoney' },
];
const again: HistoryRoute = { name: 'Checkout', params: { returningFromAddMoney: true } };

test.each<[string, boolean, HistoryRoute[], HistoryRoute[]]>([
  ['stays as it was', true, [], [{ name: 'Checkout', params: { planId: 'old' } }]],
  ['is opened anew', false, [again], [again]],
])('the checkout that needed the money %s', (_case, isKept, appended, expected) => {
  const routes = resetParentHistory(history, {
    parentHistoryTarget: 'Wireless',
    includeParentHistoryTarget: true,
    adjacentStackHistoryTarget: 'Checkout',
    includeAdjacentStackHistoryTarget: isKept,
    appendAdjacentStackRoutes: appended,
  });
  expect(routes.map(({ name }) => name)).toEqual(['Tabs', 'Wireless']);
  expect(routes.at(-1)?.state?.routes).toEqual([{ name: 'Plans' }, ...expected]);
});
