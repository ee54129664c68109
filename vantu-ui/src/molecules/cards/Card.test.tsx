import { screen, userEvent } from '@testing-library/react-native';
import { Link } from '../../atoms/Link';
import { renderInKit } from '../../testing/renderInKit';
import { Card } from './Card';

test('controls on a card that takes no press itself stay within reach', async () => {
  await renderInKit(
    <Card testID="card">
      <Link label="Details" onPress={() => {}} />
    </Card>,
  );
  expect(screen.getByTestId('card').props.accessible).toBe(false);
});

test.each(['none', 'scale', 'background'] as const)(
  'a card with animation %s takes presses unless disabled',
  async (animation) => {
    const onPress = jest.fn();
    const card = (disabled: boolean) => (
      <Card
        testID="card"
        animation={animation}
        disabled={disabled}
        onPress={onPress}
        analytics={['Offer']}
      />
    );
    const { events, rerender } = await renderInKit(card(true));
    await userEvent.press(screen.getByTestId('card'));
    expect(onPress).not.toHaveBeenCalled();
    await rerender(card(false));
    await userEvent.press(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(events).toEqual([['Offer: Clicked', {}]]);
  },
);
