import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from '../../atoms/Text';
import { renderInKit } from '../../testing/renderInKit';
import { PressableCardImage } from './PressableCardImage';

const drawn = { CardImageNode: () => <Text>Drawn</Text>, testID: 'card' };

test('a card that leads somewhere is a button, any other only a picture', async () => {
  const press = jest.fn();
  const { events, rerender } = await renderInKit(
    <PressableCardImage
      {...drawn}
      onPress={press}
      analytics={['Card']}
      accessibilityLabel="Visa"
    />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Visa' }));
  expect(press).toHaveBeenCalledTimes(1);
  expect(events).toEqual([['Card: Clicked', expect.anything()]]);

  await rerender(<PressableCardImage {...drawn} analytics={['Card']} />);
  await fireEvent.press(screen.getByText('Drawn'));
  expect(events).toHaveLength(1);
  expect(screen.getByTestId('card-container').props.accessibilityRole).toBe('none');
});

test('a tag stands in place of the balance, and a drawing in place of the picture', async () => {
  await renderInKit(
    <PressableCardImage
      {...drawn}
      source={{ uri: 'https://cards.example/visa.png' }}
      cardBalanceText="$20.00"
      tag={{ label: 'Frozen' }}
    />,
  );
  expect(screen.getByText('Frozen')).toBeTruthy();
  expect(screen.queryByText('$20.00')).toBeNull();
  expect(screen.queryByTestId('card-image')).toBeNull();
});

test('a card that is frozen says so with its name', async () => {
  const frozen = { ...drawn, accessibilityLabel: 'Visa', tag: { label: 'Frozen' } };
  const { rerender } = await renderInKit(<PressableCardImage {...frozen} onPress={jest.fn()} />);
  expect(screen.getByRole('button', { name: 'Visa, Frozen' })).toBeTruthy();
  await rerender(<PressableCardImage {...frozen} />);
  expect(screen.getByRole('image', { name: 'Visa, Frozen' })).toBeTruthy();
});
