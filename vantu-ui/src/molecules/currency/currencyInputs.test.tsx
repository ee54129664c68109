import { fireEvent, screen } from '@testing-library/react-native';
import * as device from 'expo-haptics';
import { useState } from 'react';
import { renderInKit } from '../../testing/renderInKit';
import CurrencyAmountInput from './CurrencyAmountInput';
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

function Share() {
  const [share, setShare] = useState(50);
  const change = (amount: number) => {
    onChange(amount);
    setShare(Math.min(amount, 100));
  };
  return (
    <CurrencyAmountInput
      prefix=""
      suffix="%"
      precision={0}
      value={share}
      onChangeText={change}
      testID="share"
    />
  );
}

test('a field keeps to the amount that its owner allows', async () => {
  await renderInKit(<Share />);
  expect(screen.getByText('50%', { includeHiddenElements: true })).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
  for (const text of ['100', '1005', '10']) {
    await fireEvent.changeText(screen.getByTestId('share'), text);
  }
  expect(onChange.mock.calls).toEqual([[100], [1005], [10]]);
  expect(screen.getByText('10%', { includeHiddenElements: true })).toBeTruthy();
  await fireEvent.changeText(screen.getByTestId('share'), '1005');
  expect(screen.getByText('100%', { includeHiddenElements: true })).toBeTruthy();
  await fireEvent.changeText(screen.getByTestId('share'), '1005');
  expect(screen.getByText('100%', { includeHiddenElements: true })).toBeTruthy();
});
