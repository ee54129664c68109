import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ShortcutRow } from './ShortcutRow';

test('only people who would read the same are told apart by more than their names', async () => {
  const items = [
    { name: 'José', lastName: 'Luna', detail: '•••• 8841' },
    { name: 'José', lastName: 'Paz', detail: '•••• 9719' },
    { name: 'José', lastName: 'Luna', detail: '•••• 2057' },
    { name: 'Mexico' },
  ];
  await renderInKit(<ShortcutRow items={items} onPress={jest.fn()} testID="row" />);
  const labels = items.map((_, index) => screen.getByTestId(`row-item-${index}`).props);
  expect(labels.map(({ accessibilityLabel }) => accessibilityLabel)).toEqual([
    'José Luna •••• 8841',
    'José Paz',
    'José Luna •••• 2057',
    'Mexico',
  ]);
});
