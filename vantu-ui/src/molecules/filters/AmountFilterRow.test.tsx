/*
 * Presses pills of both kinds, selected and not, and checks which action the row reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { AmountFilterRow } from './AmountFilterRow';

// An undefined action stands for no call at all, which is what an unselected pill other than the
// custom range gives.
test.each([
  ['CUSTOM_AMOUNT_RANGE', true, 'remove'],
  ['CUSTOM_AMOUNT_RANGE', false, 'set'],
  ['UNDER_TEN', true, 'remove'],
  ['UNDER_TEN', false, undefined],
])('the pill %s, selected: %s, asks to %s', async (key, selected, action) => {
  const onPillPress = jest.fn();
  const item = { key, selected, label: 'Up to $10', category: 'BillPay' };
  await renderInKit(<AmountFilterRow header="Amount" data={[item]} onPillPress={onPillPress} />);
  await fireEvent.press(screen.getByText('Up to $10'));
  // Comparing the whole list of calls also catches a second one; 0 is the item's index.
  expect(onPillPress.mock.calls).toEqual(action ? [[item, action, 0]] : []);
});
