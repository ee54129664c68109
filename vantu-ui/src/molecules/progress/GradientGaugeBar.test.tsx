import { screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { colorAt, GradientGaugeBar } from './GradientGaugeBar';

const COLORS = ['#000000', '#808080', '#FFFFFF'];

test.each([
  [0, [0, 0.5, 1], '#000000'],
  [0.25, [0, 0.5, 1], '#404040'],
  [1, [0, 0.5, 1], '#ffffff'],
  [0.3, [0.5, 0.7, 1], '#000000'],
  [0.9, [0, 0.34, 0.77], '#FFFFFF'],
  [0.9, [0, 1], '#000000'],
])('at %d, with stops at %j, the mark is %s', (position, stops, color) => {
  expect(colorAt(position, COLORS, stops)).toBe(color);
});

test('a place beyond the scale is at its end; without a figure there is no mark', async () => {
  await renderInKit(
    <>
      <GradientGaugeBar colors={COLORS} indicatorPosition={3} variant="small" testID="on" />
      <GradientGaugeBar colors={COLORS} indicatorPosition={0.5} disabled testID="off" />
    </>,
  );
  const indicator = screen.getByTestId('on-indicator', { includeHiddenElements: true });
  expect(indicator).toHaveStyle({ left: 54 });
  expect(screen.queryByTestId('on-header-text')).toBeNull();
  expect(screen.getByTestId('off-header-text')).toHaveTextContent('Not available yet');
  expect(screen.queryByTestId('off-indicator', { includeHiddenElements: true })).toBeNull();
});
