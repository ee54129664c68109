/*
 * Checks the title and presentation that transferScreenOptions derives from a title key and the
 * route's params, including a route opened without params and one that asks not to be a modal.
 */
import { transferScreenOptions } from './screens';

test.each([
  ['transferDefaultTransferTitle', { isRecurrent: true }, 'Transfer', 'containedModal'],
  ['addMoneyScreenTitle', undefined, 'Add money', 'containedModal'],
  ['addMoneyScreenTitle', { isRecurrent: true }, 'Recurring transfer', 'containedModal'],
  ['transferMoneyScreenTitle', { isModal: false }, 'Transfer money', undefined],
])('%s with %j is called "%s"', (titleKey, params, title, presentation) => {
  const options = transferScreenOptions(titleKey)({ route: { params } });
  expect(options).toMatchObject({ title, presentation });
});
