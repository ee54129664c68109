import { act, screen } from '@testing-library/react-native';
import * as device from 'expo-haptics';
import { AccessibilityInfo } from 'react-native';
import { IsSheetShownContext } from '../../hooks/useIsScreenFocused';
import { renderInKit } from '../../testing/renderInKit';
import SimpleCurrencyInput from './SimpleCurrencyInput';

const notification = jest.spyOn(device, 'notificationAsync').mockResolvedValue();
const onChange = jest.fn();
beforeEach(() => jest.clearAllMocks());

test('the display reads as typed, reports a number and shrinks when it gets long', async () => {
  const { rerender } = await renderInKit(
    <SimpleCurrencyInput value="1234.5" onChange={onChange} />,
  );
  expect(screen.getByLabelText('$1234.5')).toBeTruthy();
  expect(screen.getByText('$')).toHaveStyle({ fontSize: 42 });
  await rerender(<SimpleCurrencyInput value="1234." onChange={onChange} />);
  await rerender(<SimpleCurrencyInput value="123456" onChange={onChange} />);
  expect(screen.getByText('$')).toHaveStyle({ fontSize: 64 });
  expect(onChange.mock.calls).toEqual([[1234.5], [1234], [123456]]);
});

test('an error takes the place of the footer and is felt each time it changes', async () => {
  const display = (errorText?: string) => (
    <SimpleCurrencyInput footer="From Checking" errorText={errorText} hapticFeedback testID="a" />
  );
  const { rerender } = await renderInKit(display());
  expect(screen.getByTestId('a-footer-text')).toHaveTextContent('From Checking');
  await rerender(display('Too much'));
  expect(screen.queryByTestId('a-footer-text')).toBeNull();
  await rerender(display('Far too much'));
  expect(screen.getByTestId('a-tooltip')).toHaveTextContent('Far too much');
  await rerender(display());
  expect(notification).toHaveBeenCalledTimes(2);
});

test('once nothing more is typed, the screen reader says the amount', async () => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const said = () => announce.mock.calls.map(([text]) => text).filter((text) => text.trim());
  const { rerender } = await renderInKit(<SimpleCurrencyInput value="0" />);
  await act(() => jest.advanceTimersByTime(500));
  await rerender(<SimpleCurrencyInput value="2" />);
  await act(() => jest.advanceTimersByTime(499));
  await rerender(<SimpleCurrencyInput value="25" />);
  await act(() => jest.advanceTimersByTime(499));
  expect(said()).toEqual([]);
  await act(() => jest.advanceTimersByTime(1));
  expect(said()).toEqual(['$25']);
  jest.useRealTimers();
});

test('an error is said where it is seen, not below another page', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  const display = (isShown: boolean) => (
    <IsSheetShownContext value={isShown}>
      <SimpleCurrencyInput errorText="Too much" />
    </IsSheetShownContext>
  );
  const { rerender } = await renderInKit(display(false));
  expect(announce).not.toHaveBeenCalledWith('Too much');
  await rerender(display(true));
  expect(announce).toHaveBeenCalledWith('Too much');
});
