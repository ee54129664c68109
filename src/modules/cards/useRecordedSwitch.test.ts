import { act, renderHook } from '@testing-library/react-native';
import { useRecordedSwitch } from './useRecordedSwitch';

test('the switch follows a record that loads late, and goes back to it when saving fails', async () => {
  let end = (_hasFailed: boolean) => {};
  const save = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        end = (hasFailed) => (hasFailed ? reject() : resolve());
      }),
  );
  const { result, rerender } = await renderHook(
    (recorded: boolean) => useRecordedSwitch(recorded, save),
    { initialProps: false },
  );
  await rerender(true);
  expect(result.current.isOn).toBe(true);

  await act(() => result.current.change(false));
  expect(result.current.isOn).toBe(false);
  await act(() => result.current.change(true));
  expect(save.mock.calls).toEqual([[false]]);

  await act(async () => end(true));
  expect(result.current.isOn).toBe(true);
});
