import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { TextInput } from 'vantu-ui/molecules/textInput/TextInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export interface ChatInputProps {
  /** Whether anything may be sent now. The customer can write in any case. */
  canSend: boolean;
  onSendTypingEvent: () => void;
  /** Says whether the text was sent; if not, it stays in the field. */
  onSend: (text: string) => Promise<boolean>;
  showAttachmentButton: boolean;
  onPressUploadAttachment: () => void;
}

/** Where the customer writes. */
export function ChatInput({ canSend, onSendTypingEvent, onSend }: ChatInputProps) {
  const [text, setText] = useState('');
  const type = (next: string) => {
    if (!text && next) onSendTypingEvent();
    setText(next);
  };
  const send = async () => {
    if (await onSend(text)) setText('');
  };
  return (
    <Box gap="s">
      <TextInput
        label={templateTs1('supportChatInputPlaceholder')}
        value={text}
        onChangeText={type}
        testID="support-chat-text-input"
      />
      <Button
        disabled={!canSend || !text}
        onPress={send}
        analytics={['SupportChatSend']}
        testID="support-chat-send-button"
      >
        {templateTs1('supportChatSend')}
      </Button>
    </Box>
  );
}
