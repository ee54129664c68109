import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { DialogLayer } from '../../overlay/DialogLayer';
import { renderInKit } from '../../testing/renderInKit';
import { CarefulButton } from './CarefulButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pays only once its words have been in view for a moment, as they are now', async () => {
  const pay = jest.fn();
  const page = (words: string, { loading = false, hasDialog = false } = {}) => (
    <>
      <CarefulButton loading={loading} onPress={pay} analytics={['Pay']}>
        {words}
      </CarefulButton>
      <DialogLayer visible={hasDialog}>{null}</DialogLayer>
    </>
  );
  const press = () => fireEvent.press(screen.getByRole('button'));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const { events, rerender } = await renderInKit(page('Continue'));

  // By habit, and slowly so.
  await press();
  await wait(600);
  await press();
  expect(screen.getByRole('button')).toBeDisabled();
  await wait(200);
  expect(screen.getByRole('button')).toBeEnabled();

  await rerender(page('Send $25'));
  await press();
  // As one that has just failed says it again.
  await rerender(page('Send $25', { loading: true }));
  await wait(1000);
  await rerender(page('Send $25'));
  await press();
  await rerender(page('Send $25', { hasDialog: true }));
  await wait(1000);
  await rerender(page('Send $25'));
  await press();
  expect(pay).not.toHaveBeenCalled();
  expect(events).toEqual([]);

  await wait(800);
  await press();
  expect(pay).toHaveBeenCalledTimes(1);
  expect(events).toHaveLength(1);
});

test('waits once where its words follow what the customer types', async () => {
  const pay = jest.fn();
  const keypad = (words: string) => (
    <CarefulButton news="" onPress={pay} analytics={['Pay']}>
      {words}
    </CarefulButton>
  );
  const { rerender } = await renderInKit(keypad('Pay back'));
  await act(() => jest.advanceTimersByTime(800));
  await rerender(keypad('Pay back $2'));
  await rerender(keypad('Pay back $25'));
  await fireEvent.press(screen.getByRole('button'));
  expect(pay).toHaveBeenCalledTimes(1);
});

const pay = jest.fn();

function Payment() {
  const [amount, setAmount] = useState('12');
  return (
    <>
      <TextInput testID="amount" value={amount} onChangeText={setAmount} />
      <CarefulButton news="" disabled={!amount} onPress={() => pay(amount)}>
        {amount}
      </CarefulButton>
    </>
  );
}

test('pays once, and the whole amount, where a busy phone hands over keys and presses together', async () => {
  await renderInKit(<Payment />);
  await act(() => jest.advanceTimersByTime(800));
  const { onChangeText } = screen.getByTestId('amount').props;
  const { onClick } = screen.getByRole('button').props;
  await act(() => {
    onChangeText('125');
    onClick({});
    onClick({});
  });
  await act(() => {
    onChangeText('');
    onClick({});
  });
  expect(pay.mock.calls).toEqual([['125']]);
});
