import { screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { Task } from './Task';

test.each(['task', 'task-container'])('a press at %s counts and is reported once', async (part) => {
  const onPress = jest.fn();
  const { events } = await renderInKit(
    <Task testID="task" header="Verify" onPress={onPress} analytics={['Verify']} />,
  );
  await userEvent.press(screen.getByTestId(part));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(events).toEqual([['Verify: Clicked', {}]]);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['is 64 high', {}, { height: 64 }, 1],
  ['is as high as its text', { height: 'wrap' }, { height: undefined }, 1],
  ['has an icon in place of the bar', { LeftIcon: <Text>!</Text> }, { height: 64 }, 0],
] as const)('a task %s', async (_, props, size, pipes) => {
  await renderInKit(<Task testID="task" header="Verify" {...props} />);
  const { height } = StyleSheet.flatten(screen.getByTestId('task-container').props.style);
  expect({ height }).toEqual(size);
  expect(screen.queryAllByTestId('task-pipe')).toHaveLength(pipes);
});
