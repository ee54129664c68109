import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { renderInKit } from '../testing/renderInKit';
import { SafeAreaBox, type SafeAreaBoxProps } from './SafeAreaBox';

const INSETS = { top: 24, bottom: 16, left: 3, right: 5 };

test.each<[string, SafeAreaBoxProps, number[]]>([
  ['no edges', { paddingTop: 'm' }, [0, 0, 0, 0]],
  ['some edges', { edges: ['top', 'right'], paddingLeft: 'm' }, [24, 5, 0, 0]],
  ['a style of its own', { edges: ['top'], style: { paddingTop: 7 } }, [7, 0, 0, 0]],
])('keeps clear of the insets with %s', async (_, props, paddings) => {
  await renderInKit(
    <SafeAreaInsetsContext value={INSETS}>
      <SafeAreaBox {...props} testID="box" />
    </SafeAreaInsetsContext>,
  );
  const style = StyleSheet.flatten(screen.getByTestId('box').props.style);
  expect([style.paddingTop, style.paddingRight, style.paddingBottom, style.paddingLeft]).toEqual(
    paddings,
  );
});
