import { screen } from '@testing-library/react-native';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { StaticList } from './StaticList';

test('separators stand between the items, the title above them', async () => {
  await renderInKit(
    <StaticList
      title="Review"
      items={['a', 'b', 'c']}
      renderItem={({ item, index, items }) => <Text>{`${item}${index + 1}/${items.length}`}</Text>}
      itemSeparatorComponent={<Text>-</Text>}
    />,
  );
  expect(screen.getByTestId('static-list-section-title-title')).toHaveTextContent('Review');
  const cards = screen.getAllByTestId('static-list-item');
  ['a1/3-', 'b2/3-', 'c3/3'].forEach((text, index) => {
    expect(cards[index]).toHaveTextContent(text, { exact: true });
  });
});
