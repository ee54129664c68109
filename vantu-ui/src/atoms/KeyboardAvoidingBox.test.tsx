import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, StyleSheet, Text } from 'react-native';
import { useKeyboardInset } from '../hooks/useKeyboardInset';
import { renderInKit } from '../testing/renderInKit';
import { KeyboardAvoidingBox } from './KeyboardAvoidingBox';

const Inset = () => <Text testID="inset">{useKeyboardInset()}</Text>;

test('what stands at the bottom moves above the keyboard and the bar below it', async () => {
  const { height } = Dimensions.get('screen');
  await renderInKit(
    <KeyboardAvoidingBox headerHeight={80}>
      <Inset />
    </KeyboardAvoidingBox>,
  );
  const box = () => screen.getByTestId('inset').parent as Parameters<typeof fireEvent>[0];
  await fireEvent(box(), 'layout', {
    persist: () => {},
    nativeEvent: { layout: { x: 0, y: 0, width: 400, height: height - 80 } },
  });

  // Android gives the keyboard's height without the system's bar of 48 that it stands on.
  const endCoordinates = { screenX: 0, screenY: height - 348, width: 400, height: 300 };
  await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(StyleSheet.flatten(box().props.style)).toMatchObject({ paddingBottom: 348 });
  expect(screen.getByTestId('inset')).toHaveTextContent('348');

  await act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(StyleSheet.flatten(box().props.style)).toMatchObject({ paddingBottom: 0 });
  expect(screen.getByTestId('inset')).toHaveTextContent('0');
});
