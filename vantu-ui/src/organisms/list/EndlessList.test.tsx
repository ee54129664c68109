/*
 * Tests when a list asks for its next page, on a clock that the test moves by hand.
 */
import '@shopify/flash-list/jestSetup';
import { act, screen } from '@testing-library/react-native';
import { Text } from '../../atoms/Text';
import { renderInKit } from '../../testing/renderInKit';
import { EndlessList } from './EndlessList';
import type { EndlessListProps } from './endlessListProps';
import { ListMessage } from './ListMessage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const list = (items: string[], props: Partial<EndlessListProps<string>>) => (
  <EndlessList
    items={items}
    renderItem={(name) => <Text>{name}</Text>}
    keyExtractor={(name) => name}
    {...props}
  />
);

test('a list that doesn’t fill the screen goes on asking, but not faster than its pauses', async () => {
  const onEndReached = jest.fn();
  // One short row leaves the end in sight, so the list wants more without any scrolling.
  const { rerender } = await renderInKit(list(['Bakery'], { onEndReached }));
  await act(() => jest.advanceTimersByTime(1000));
  await rerender(list(['Bakery', 'Grocer'], { onEndReached }));
  // 1900 ms in all: the second row has arrived, but the pause isn't over.
  await act(() => jest.advanceTimersByTime(900));
  expect(screen.getByText('Grocer')).toBeOnTheScreen();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  // At 2100 ms it is, and the end is still in sight, so the list asks again.
  await act(() => jest.advanceTimersByTime(200));
  expect(onEndReached).toHaveBeenCalledTimes(2);

  // An error stops the asking: 5000 ms more bring no third call.
  await rerender(list(['Bakery'], { onEndReached, error: <ListMessage title="Out of reach" /> }));
  await act(() => jest.advanceTimersByTime(5000));
  expect(screen.getByText('Out of reach')).toBeOnTheScreen();
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
