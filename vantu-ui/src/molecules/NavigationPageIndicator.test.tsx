/*
 * Reads the widths of the bars before and after their movement under fake timers, then checks that
 * two steps give no progress bar.
 */
import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInKit } from '../testing/renderInKit';
import { NavigationPageIndicator } from './NavigationPageIndicator';

const widths = () =>
  screen
    .getByRole('progressbar')
    .children.map((bar) =>
      typeof bar === 'string' ? bar : StyleSheet.flatten(bar.props.style).width,
    );

test('slides from the first bar to the current one, and shows nothing for two steps', async () => {
  jest.useFakeTimers();
  const { rerender } = await renderInKit(
    <NavigationPageIndicator totalSteps={3} currentStep={2} />,
  );
  // The movement starts from 0, so the first bar is the long one although index 2 is current.
  expect(widths()).toEqual([48, 16, 16]);
  // Slightly longer than the 300 ms for which the bars move.
  await act(() => jest.advanceTimersByTime(350));
  expect(widths()).toEqual([16, 16, 48]);
  await rerender(<NavigationPageIndicator totalSteps={2} currentStep={1} />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  jest.useRealTimers();
});
