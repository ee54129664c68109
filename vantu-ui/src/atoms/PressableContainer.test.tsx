import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/renderInKit';
import { PressableContainer } from './PressableContainer';
import { Text } from './Text';

test('reports the click before the handler runs', async () => {
  const seen: number[] = [];
  const { events } = await renderInKit(
    <PressableContainer
      analytics={['Pay', { amount: 5 }]}
      onPress={() => seen.push(events.length)}
      testID="pay"
    />,
  );
  await fireEvent.press(screen.getByTestId('pay'));
  expect(events).toEqual([['Pay: Clicked', { amount: 5 }]]);
  expect(seen).toEqual([1]);
});

test.each([
  ['its test id', { testID: 'pay', analytics: ['Pay'] as const }, 'pay'],
  ['its event', { analytics: ['Pay'] as const }, 'Pay'],
  ['the name given', { 'dd-action-name': 'mine', testID: 'pay' }, 'mine'],
])('is named for monitoring by %s', async (_, props, name) => {
  await renderInKit(<PressableContainer {...props} onPress={() => {}} />);
  expect(screen.getByRole('button').props['dd-action-name']).toBe(name);
});

test('an empty event name reports nothing', async () => {
  const { events } = await renderInKit(<PressableContainer analytics={['']} onPress={() => {}} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(events).toEqual([]);
});

test('without a handler it leaves the press to the pressable around it', async () => {
  const onPress = jest.fn();
  const { events } = await renderInKit(
    <PressableContainer onPress={onPress}>
      <PressableContainer analytics={['Inner']}>
        <Text>label</Text>
      </PressableContainer>
    </PressableContainer>,
  );
  await fireEvent.press(screen.getByText('label'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(events).toEqual([]);
});
