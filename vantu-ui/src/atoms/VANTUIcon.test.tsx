import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInKit } from '../testing/renderInKit';
import { VANTUIcon } from './VANTUIcon';

test('a name without a drawing, as stored data may hold, keeps its place free', async () => {
  await renderInKit(<VANTUIcon name={'GoalsUnknown' as 'GoalsHome'} size="l" testID="icon" />);
  expect(StyleSheet.flatten(screen.getByTestId('icon').props.style)).toEqual({
    width: 24,
    height: 24,
  });
});
