/*
 * Presses and types in `ChatInput` and `ChatOptionList` while a send is still pending, then lets
 * it succeed or fail. `makeSend` supplies both the pending promise and the means to end it, so the
 * state during a send can be checked apart from the state after it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { ChatInput } from './ChatInput';
import { ChatOptionList } from './ChatOptionList';

/** A send whose end the test decides. */
function makeSend() {
  // Each `send` queues its resolver here and `end` settles the oldest, so a test calls `end` once
  // per send, in order.
  const ends: ((isSent: boolean) => void)[] = [];
  const send = jest.fn(() => new Promise<boolean>((resolve) => ends.push(resolve)));
  return { send, end: (isSent: boolean) => act(async () => ends.shift()?.(isSent)) };
}

it('keeps what wasn’t sent, and what was written while it was', async () => {
  const { send, end } = makeSend();
  const tellTyping = jest.fn();
  await renderInKit(
    <ChatInput
      canSend
      onSend={send}
      onSendTypingEvent={tellTyping}
      showAttachmentButton={false}
      onPressUploadAttachment={jest.fn()}
    />,
  );
  const field = screen.getByTestId('support-chat-text-input');
  const button = screen.getByRole('button', { name: 'Send' });
  await fireEvent.changeText(field, 'Hi');
  await fireEvent.press(button);
  await end(false);
  expect(field).toHaveProp('value', 'Hi');

  await fireEvent.press(button);
  // Typed while 'Hi' is on its way. Once that succeeds, only the sent part leaves the field, so
  // 'Hi there' becomes 'there'.
  await fireEvent.changeText(field, 'Hi there');
  await end(true);
  expect(field).toHaveProp('value', 'there');
  expect(tellTyping).toHaveBeenCalledTimes(1);
});

it('offers the answers again when the picked one didn’t get through', async () => {
  const { send, end } = makeSend();
  const options = ['Yes', 'No'].map((title) => ({ id: title, title }));
  await renderInKit(<ChatOptionList options={options} onOptionPress={send} testID="answers" />);
  await fireEvent.press(screen.getByText('No'));
  // Picking hides the other answer at once, before the send has ended.
  expect(screen.queryByText('Yes')).toBeNull();
  await end(false);
  await fireEvent.press(screen.getByText('Yes'));
  await end(true);
  expect(screen.queryByText('Yes')).toBeNull();
  expect(send.mock.calls).toEqual([['No'], ['Yes']]);
});
