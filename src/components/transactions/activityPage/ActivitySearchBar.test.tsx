import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ActivitySearchBar } from './ActivitySearchBar';

beforeEach(() => jest.useFakeTimers());

const suggestions = ['Harbor Gas', 'Luma Coffee', 'Luma Books'].map((name) => ({ name }));

test.each([
  ['Luma', 'submitted', ['Luma Coffee']],
  ['Luma', 'left standing', [undefined]],
  ['harbor gas ', 'left standing', ['Harbor Gas']],
  ['Nobody’s Shop', 'left standing', ['Nobody’s Shop']],
  ['Nobody’s Shop', 'submitted', ['Nobody’s Shop']],
])('"%s" that is %s searches for %j', async (typed, end, searches) => {
  const onSearch = jest.fn();
  await renderInKit(
    <ActivitySearchBar
      suggestions={suggestions}
      onSearch={onSearch}
      areSuggestionsShown={false}
      onSuggestionsToggle={() => {}}
      areFiltersShown={false}
      onFiltersPress={() => {}}
      testID="activity"
    />,
  );
  const field = screen.getByLabelText('Search transactions');
  await fireEvent.changeText(field, 'L');
  await fireEvent.changeText(field, typed);
  if (end === 'submitted') await fireEvent(field, 'submitEditing');
  await act(() => jest.advanceTimersByTime(1000));
  expect(onSearch.mock.calls.flat()).toEqual(searches);
});
