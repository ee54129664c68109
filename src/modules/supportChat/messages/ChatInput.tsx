import { useRef, useState } from 'react';
import type { TextInputInstance, TextInputKeyPressEvent, TextStyle } from 'react-native';
import { moveFocus } from 'vantu-ui/accessibility/moveFocus';
import { Box } from 'vantu-ui/atoms/Box';
import { PlatformTextInput } from 'vantu-ui/atoms/PlatformTextInput';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { useDrawnPress } from 'vantu-ui/atoms/useDrawnPress';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isWeb } from '@/platform/os';
import './strings';

interface ChatInputProps {
  /** Whether anything may be sent now. The customer can write in any case. */
  canSend: boolean;
  onSendTypingEvent: () => void;
  /** Says whether the text was sent; if not, it stays in the field. */
  onSend: (text: string) => Promise<boolean>;
  showAttachmentButton: boolean;
  onPressUploadAttachment: () => void;
}

/** Where the customer writes. */
export function ChatInput(props: ChatInputProps) {
  const { canSend, onSendTypingEvent, onSend, showAttachmentButton, onPressUploadAttachment } =
    props;
  const { colors, textVariants } = useDesignTheme();
  const [text, setText] = useState('');
  const field = useRef<TextInputInstance>(null);
  const placeholder = templateTs1('supportChatInputPlaceholder');
  const disabled = !canSend || text.length === 0;

  const type = (next: string) => {
    if (!text && next) onSendTypingEvent();
    setText(next);
  };
  const send = async () => {
    if (disabled || !(await onSend(text))) return;
    // What was written on meanwhile is the next message.
    setText((current) =>
      current.startsWith(text) ? current.slice(text.length).trimStart() : current,
    );
  };
  const sendByButton = () => {
    void send();
    // The button can't keep it without a text to send.
    if (field.current) moveFocus(field.current);
  };
  const sendByEnter = (event: TextInputKeyPressEvent) => {
    const { key, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== 'Enter' || shiftKey || isComposing) return;
    event.preventDefault();
    void send();
  };

  return (
    <Box flexDirection="row" alignItems="flex-end">
      {showAttachmentButton ? <AttachmentButton onPress={onPressUploadAttachment} /> : null}
      <Box
        flex={1}
        flexDirection="row"
        alignItems="flex-end"
        backgroundColor="backgroundPrimary"
        borderRadius={8}
        borderWidth={1}
        borderColor="primaryA"
        padding="xs"
      >
        <PlatformTextInput
          ref={field}
          multiline
          value={text}
          onChangeText={type}
          onKeyPress={isWeb() ? sendByEnter : undefined}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          placeholderTextColor={colors.contentTertiary}
          cursorColor={colors.primaryA}
          selectionColor={colors.primaryA}
          keyboardAppearance="dark"
          style={[textVariants['title-s-regular'], { color: colors.contentPrimary }, FIELD]}
          testID="support-chat-text-input"
        />
        <SendButton disabled={disabled} onPress={sendByButton} />
      </Box>
    </Box>
  );
}

/** Grows with its text, up to some lines. */
const FIELD = {
  flex: 1,
  minWidth: 0,
  maxHeight: 120,
  padding: 2,
  textAlignVertical: 'center',
} as TextStyle;

const SendButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <PressableContainer
    accessibilityRole="button"
    accessibilityLabel={templateTs1('supportChatSend')}
    accessibilityState={{ disabled }}
    disabled={disabled}
    onPress={useDrawnPress(onPress, disabled)}
    height={28}
    aspectRatio={1}
    borderRadius={14}
    marginStart="xs"
    hitSlop={8}
    testID="support-chat-send-button"
  >
    <CircleWell
      size="xl"
      color={disabled ? 'backgroundQuaternary' : 'primaryA'}
      testID="support-chat-send-button-icon-well"
    >
      <VANTUIcon
        name="GenericUpArrow"
        color="backgroundPrimary"
        size="xl"
        testID="support-chat-send-button-icon"
      />
    </CircleWell>
  </PressableContainer>
);

const AttachmentButton = ({ onPress }: { onPress: () => void }) => (
  <PressableContainer
    accessibilityRole="button"
    accessibilityLabel={templateTs1('supportChatAttachment')}
    analytics={['SupportChatAttachmentButton']}
    onPress={onPress}
    height={36}
    aspectRatio={1}
    marginEnd="m"
    marginBottom="tiny"
    testID="support-chat-input-attachment-button"
  >
    <CircleWell color="backgroundSecondary" testID="support-chat-input-attachment-button-icon-well">
      <VANTUIcon
        name="GenericAttachmentRegular"
        color="contentTertiary"
        testID="support-chat-input-attachment-button-icon"
      />
    </CircleWell>
  </PressableContainer>
);
