import { screen, userEvent } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { AutocompleteTextInput } from './AutocompleteTextInput';

const street = { id: 'a', header: '1 Main Street', subheader: 'Bentonville', isDefault: false };
const byHand = { id: 'b', header: 'Type it in full', isDefault: true };

test('suggestions take the place of the error until one is picked', async () => {
  const onPredictionPress = jest.fn();
  const field = (showPredictions: boolean) => (
    <AutocompleteTextInput
      predictions={[street, byHand]}
      showPredictions={showPredictions}
      onPredictionPress={onPredictionPress}
      onPredictionsClose={() => {}}
      predictionsAnalytics={['Street']}
      defaultOptionAnalytics={['By Hand']}
      isError
      tooltip="Enter your address."
      testID="address"
    />
  );
  const { rerender, events } = await renderInKit(field(false));
  expect(screen.getByText('Enter your address.')).toBeTruthy();
  expect(screen.queryByText('1 Main Street')).toBeNull();

  await rerender(field(true));
  expect(screen.queryByText('Enter your address.')).toBeNull();
  expect(screen.getByTestId('address-autocomplete').props['aria-invalid']).toBe(false);
  await userEvent.press(screen.getByTestId('autocomplete-pressable-list-cell-0'));
  await userEvent.press(screen.getByTestId('autocomplete-pressable-list-cell-default-1-link'));
  expect(onPredictionPress.mock.calls).toEqual([[street], [byHand]]);
  expect(events.map(([name]) => name)).toEqual(['Street: Clicked', 'By Hand: Clicked']);
});
