/*
 * Runs typed and pressed fields, the delayed focus and the announcer in the kit's test renderer.
 * The speech tests move a fake clock by exact steps, so their numbers are the contract: 1000 ms of
 * quiet after a letter, at most half a second after Enter. Announcements are caught by a mock put
 * in AnnouncementContext, and its calls add up over a test, so later checks slice off the earlier
 * ones.
 */
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput as NativeTextInput } from 'react-native';
import { AnnouncementContext } from '../../accessibility/AnnouncementContext';
import { renderInKit } from '../../testing/renderInKit';
import { getKitString } from '../../text/getKitString';
import { SelectedOptionAnnouncer } from './FieldFrame';
import { TextInput } from './TextInput';
import type { TextInputProps } from './textInputProps';
import { useFocusDelay } from './useFocusDelay';

/**
 * Plays the owner: it starts with 'Ada' and stores what is typed, as a controlled input needs to
 * show new letters. Its value and onChangeText stand after the spread, so a test can't replace
 * them.
 */
function Field(props: TextInputProps) {
  const [value, setValue] = useState('Ada');
  return <TextInput label="Name" {...props} value={value} onChangeText={setValue} />;
}

// A fake clock left on would stall the waits of the next test.
afterEach(() => jest.useRealTimers());

test('what is typed shows, and the clear button lets its owner empty the field', async () => {
  const onClearPress = jest.fn();
  await renderInKit(<Field onClearPress={onClearPress} testID="name" />);
  await userEvent.type(screen.getByLabelText('Name'), ' L');
  expect(screen.getByDisplayValue('Ada L')).toBeTruthy();
  await userEvent.press(screen.getByLabelText('Clear'));
  // The mock doesn't empty the value, so this checks just that the press is passed on, once.
  expect(onClearPress).toHaveBeenCalledTimes(1);
});

test('a picker is pressed, not typed in, and says its choice', async () => {
  const onPress = jest.fn();
  const { events } = await renderInKit(
    <Field onPress={onPress} isActive boxAccessibilityRole="combobox" analytics={['State']} />,
  );
  expect(screen.queryByDisplayValue('Ada')).toBeNull();
  await userEvent.press(screen.getByRole('combobox', { name: 'Name, Ada', expanded: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(events).toEqual([['State: Clicked', {}]]);
});

test('a field that is not editable keeps its value', async () => {
  await renderInKit(<Field editable={false} onClearPress={() => {}} />);
  await userEvent.type(screen.getByLabelText('Name'), 'x');
  expect(screen.getByDisplayValue('Ada')).toBeTruthy();
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('each new error is read out once typing pauses, and again for who presses Enter; a hint is not', async () => {
  jest.useFakeTimers();
  const announce = jest.fn();
  const field = (value: string, tooltip: string, isError = true) => (
    <AnnouncementContext value={{ announce }}>
      <TextInput label="Name" value={value} tooltip={tooltip} isError={isError} />
    </AnnouncementContext>
  );
  // In act, so that effects and state changes set off by a timer are done before the next check.
  const passTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const { rerender } = await renderInKit(field('', 'As on your ID', false));
  await passTime(1000);
  await rerender(field('A', 'Too short'));
  await passTime(900);
  await rerender(field('Ad', 'Too short'));
  await passTime(900);
  // 1800 ms have passed since the error came, but the second letter began the pause anew at 900:
  // it ends 100 ms from here.
  expect(announce).not.toHaveBeenCalled();
  await passTime(100);
  await rerender(field('Ad1', 'No digits'));
  await passTime(1000);
  // Another letter under the same error says nothing more: its text was said already.
  await rerender(field('Ad12', 'No digits'));
  await passTime(1000);
  expect(announce.mock.calls).toEqual([['Too short'], ['No digits']]);
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  // The press ends the typing pause, which leaves the 400 ms that an error waits at least.
  await passTime(500);
  expect(announce.mock.calls).toEqual([['Too short'], ['No digits'], ['No digits']]);

  await rerender(field('Ada', 'Taken'));
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  await passTime(1000);
  // The Enter and the new error fall together and are said once, not twice.
  expect(announce.mock.calls.slice(3)).toEqual([['Taken']]);

  // Enter ends the typing: an answer to it needn't wait.
  await rerender(field('Bob', '', false));
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  // This is the value that Enter was pressed with, so the error counts as typed out and is said
  // within 500 ms, not 1000.
  await rerender(field('Bob', 'Unknown'));
  await passTime(500);
  expect(announce.mock.calls.slice(4)).toEqual([['Unknown']]);

  // The field is sent once more, and is refused for the same reason.
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  await rerender(field('Bob', '', false));
  // Long enough for the error's absence to be noted; hence the same text is news again.
  await passTime(200);
  await rerender(field('Bob', 'Unknown'));
  await passTime(1000);
  expect(announce.mock.calls.slice(5)).toEqual([['Unknown']]);
});

test('who presses Enter in an empty field hears also of an error that only marks it', async () => {
  jest.useFakeTimers();
  const announce = jest.fn();
  const field = (isError: boolean) => (
    <AnnouncementContext value={{ announce }}>
      <TextInput label="Name" value="" tooltip=" " isError={isError} />
    </AnnouncementContext>
  );
  const { rerender } = await renderInKit(field(false));
  // The text for a wordless error is given to a focused field only, and here the blank tooltip
  // trims to nothing.
  await fireEvent(screen.getByLabelText('Name'), 'focus');
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  await rerender(field(true));
  await act(() => jest.advanceTimersByTime(1000));
  await fireEvent(screen.getByLabelText('Name'), 'submitEditing');
  await act(() => jest.advanceTimersByTime(500));
  const text = getKitString('required');
  expect(announce.mock.calls).toEqual([[text], [text]]);
});

test.each([
  ['the usual delay', true, 250],
  ['a delay of its own', 1000, 1000],
])('an input takes the focus after %s', async (_, delay, wait) => {
  jest.useFakeTimers();
  const focus = jest.fn();
  const input = { current: { focus } };
  await renderHook(() => useFocusDelay(input, delay));
  // One millisecond short of the delay, then the last one: this pins the wait from both sides.
  await act(() => jest.advanceTimersByTime(wait - 1));
  expect(focus).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(focus).toHaveBeenCalledTimes(1);
});

test('no input takes the focus from one in which the customer types already', async () => {
  jest.useFakeTimers();
  const focused = jest
    .spyOn(NativeTextInput.State, 'currentlyFocusedInput')
    .mockReturnValue(undefined);
  const focus = jest.fn();
  await renderHook(() => useFocusDelay({ current: { focus } }, true));
  // The focus lands elsewhere only after the hook has begun to wait, so a check made at the start
  // alone would miss it.
  focused.mockReturnValue({} as never);
  await act(() => jest.runAllTimers());
  expect(focus).not.toHaveBeenCalled();
  focused.mockRestore();
});

test('only the last of quick choices is read out, and nothing that stood there before', async () => {
  jest.useFakeTimers();
  const choice = (value: string) => <SelectedOptionAnnouncer value={value} aria-live="polite" />;
  const { rerender } = await renderInKit(choice('Ohio'));
  await act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText(/selected/)).toBeNull();
  await rerender(choice('Utah'));
  await act(() => jest.advanceTimersByTime(400));
  await rerender(choice('Iowa'));
  // 899 ms after Utah came and 499 after Iowa: a timer of Utah's still running would have spoken
  // by now.
  await act(() => jest.advanceTimersByTime(499));
  expect(screen.queryByText(/selected/)).toBeNull();
  await act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText('Iowa selected')).toBeTruthy();
});
