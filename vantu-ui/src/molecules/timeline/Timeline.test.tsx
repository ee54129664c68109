import { screen, userEvent } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { TimelineExpandable } from './Timeline';

const items = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ header: `${index + 1}`, testID: 'step' }));
const leadingItem = { header: 'next', testID: 'step' };

test.each([
  ['three steps', { items: items(3) }, '1 2 3', 2],
  ['a long list folded', { items: items(4) }, '1 more 4', 2],
  ['a long list unfolded', { items: items(4), isExpanded: true }, '1 2 3 4', 3],
  ['a step ahead of none', { items: [], leadingItem }, 'next', 1],
])('%s', async (_, props, headers, lines) => {
  await renderInKit(<TimelineExpandable linkText="more" {...props} />);
  const shown = screen.getAllByTestId(/-header$/).map((header) => header.props.children);
  expect(shown.join(' ')).toBe(headers);
  expect(screen.getAllByTestId(/-timeline$/)).toHaveLength(lines);
});

test('the link asks to unfold', async () => {
  const onShowToggle = jest.fn();
  await renderInKit(
    <TimelineExpandable linkText="more" items={items(5)} onShowToggle={onShowToggle} />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'more' }));
  expect(onShowToggle).toHaveBeenCalledTimes(1);
});
