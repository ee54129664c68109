import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, Dimensions, StyleSheet, Text } from 'react-native';
import { useKeyboardInset } from '../hooks/useKeyboardInset';
import { DialogLayer } from '../overlay/DialogLayer';
import { Layout } from '../templates/Layout';
import { renderInKit } from '../testing/renderInKit';
import { KeyboardAvoidingBox } from './KeyboardAvoidingBox';

const Inset = () => <Text testID="inset">{useKeyboardInset()}</Text>;

const NAVIGATION_HEADER = 64;

const PLACES: [place: string, top: number, content: ReactElement][] = [
  [
    'a box',
    80,
    <KeyboardAvoidingBox key="" headerHeight={80}>
      <Inset />
    </KeyboardAvoidingBox>,
  ],
  ['a page', NAVIGATION_HEADER, <Layout key="" footer={<Inset />} />],
  ['a page with a header of its own', 80, <Layout key="" headerHeight={80} footer={<Inset />} />],
  [
    'a dialog, which lies over the header',
    0,
    <DialogLayer key="" visible>
      <Layout footer={<Inset />} />
    </DialogLayer>,
  ],
];

test.each(PLACES)(
  'the bottom of %s moves above the keyboard and the bar below it',
  async (...[, top, content]) => {
    const { height } = Dimensions.get('screen');
    await renderInKit(
      <HeaderHeightContext value={NAVIGATION_HEADER}>{content}</HeaderHeightContext>,
    );
    const paddingOf = (element: typeof found) =>
      StyleSheet.flatten(element?.props.style)?.paddingBottom;
    let found = screen.getByTestId('inset').parent;
    while (found && paddingOf(found) !== 0) found = found.parent;
    const box = found as NonNullable<typeof found>;
    await fireEvent(box, 'layout', {
      persist: () => {},
      nativeEvent: { layout: { x: 0, y: 0, width: 400, height: height - top } },
    });

    // Android gives the keyboard's height without the system's bar of 48 that it stands on.
    const endCoordinates = { screenX: 0, screenY: height - 348, width: 400, height: 300 };
    await act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
    expect(paddingOf(box)).toBe(348);
    expect(screen.getByTestId('inset')).toHaveTextContent('348');

    await act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
    expect(paddingOf(box)).toBe(0);
    expect(screen.getByTestId('inset')).toHaveTextContent('0');
  },
);
