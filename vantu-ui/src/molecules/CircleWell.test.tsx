import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { VANTU_THEME_CONFIG } from '../theme/vantuThemeConfig';
import { CircleWell } from './CircleWell';

const { colors } = VANTU_THEME_CONFIG;

const wellStyle = () => StyleSheet.flatten(screen.getByTestId('well').props.style);

test.each([
  [{ border: { borderColor: 'primaryA' } }, 4],
  [{ border: { borderColor: 'primaryA' }, borderWidth: 1 }, 1],
  [{ borderWidth: 1 }, undefined],
] as const)('a well with %j has a border of %s', async (props, borderWidth) => {
  await renderInKit(<CircleWell {...props} testID="well" />);
  expect(wellStyle().borderWidth).toBe(borderWidth);
});

test('a gradient spreads its colours evenly from the first edge and keeps the last for the end', async () => {
  await renderInKit(
    <CircleWell color={{ colors: ['accentA', 'accentE'] }}>
      <Text testID="content">1</Text>
    </CircleWell>,
  );
  const layer = screen.getByTestId('content').parent;
  expect(StyleSheet.flatten(layer?.props.style as object)).toMatchObject({
    backgroundImage: `linear-gradient(135deg, ${colors.accentA} 0%, ${colors.accentE} 50%)`,
  });
});

test('a loading well is round and empty', async () => {
  await renderInKit(
    <CircleWell size="huge" skeleton testID="well">
      <Text>1</Text>
    </CircleWell>,
  );
  expect(wellStyle()).toMatchObject({ width: 64, height: 64, borderRadius: 32 });
  expect(screen.queryByText('1')).toBeNull();
});
