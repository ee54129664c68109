/*
 * Tests that the switch moves at once, sends one request at a time and ends where the record
 * stands. The back end made here holds each request open until the test answers it, so changes can
 * be made in between.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSavedSwitch } from './useSavedSwitch';

/** A back end that answers when told to, and keeps what it took. */
function makeBackEnd() {
  const backEnd = { isOn: true, answer: (_succeeds: boolean) => {}, requests: 0, running: 0 };
  const save = (isOn: boolean) => {
    backEnd.requests += 1;
    backEnd.running += 1;
    // Two requests at once would make this 2.
    expect(backEnd.running).toBe(1);
    return new Promise<void>((resolve, reject) => {
      backEnd.answer = (succeeds) => {
        backEnd.running -= 1;
        if (succeeds) backEnd.isOn = isOn;
        (succeeds ? resolve : reject)();
      };
    });
  };
  return { backEnd, save };
}

// Each row gives the changes, whether each request succeeds, and where the switch ends. In the
// last row the choice is false again when the first request ends, which is what was asked, so no
// second one goes out.
test.each([
  ['one change', [false], [true], false],
  ['a change that fails', [false], [false], true],
  ['back before the first is saved', [false, true], [true, true], true],
  ['back, which fails', [false, true], [true, false], false],
  ['back while the first fails', [false, true], [false], true],
  ['three changes, of which one request is left', [false, true, false], [true], false],
])('%s', async (_, changes, answers, isOnAtLast) => {
  const { backEnd, save } = makeBackEnd();
  const { result } = await renderHook(() => useSavedSwitch(backEnd.isOn, save));
  for (const isOn of changes) {
    // `void` keeps `act` from waiting for a save that is answered only later.
    await act(() => void result.current.change(isOn));
    expect(result.current.isOn).toBe(isOn);
  }
  for (const succeeds of answers) await act(async () => backEnd.answer(succeeds));
  expect(backEnd).toMatchObject({ requests: answers.length, running: 0, isOn: isOnAtLast });
  expect(result.current.isOn).toBe(isOnAtLast);
});

test('the switch stands where the record does, whenever that changes', async () => {
  const save = jest.fn().mockRejectedValue(new Error('The reply got lost'));
  const { result, rerender } = await renderHook(
    (recorded: boolean) => useSavedSwitch(recorded, save),
    { initialProps: false },
  );
  // The save fails, so the switch returns to the recorded true; a later record moves it without
  // another request.
  await rerender(true);
  expect(result.current.isOn).toBe(true);
  await act(() => result.current.change(false));
  expect(result.current.isOn).toBe(true);
  await rerender(false);
  expect(result.current.isOn).toBe(false);
  expect(save).toHaveBeenCalledTimes(1);
});
