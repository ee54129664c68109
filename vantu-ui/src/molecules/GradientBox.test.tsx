/*
 * Renders a `GradientBox` whose line runs downward and ends at 0.3 of the height, and checks the
 * CSS it yields: the last colour stands at 30%, not at 100%.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInKit } from '../testing/renderInKit';
import { GradientBox } from './GradientBox';

test('the colours change between the given ends', async () => {
  await renderInKit(
    <GradientBox
      colors={['#111111', '#222222']}
      start={{ x: 0, y: 0 }}
      end={{ x: 0, y: 0.3 }}
      testID="box"
    />,
  );
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style)).toMatchObject({
    backgroundImage: 'linear-gradient(to bottom, #111111 0%, #222222 30%)',
  });
});
