import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import './strings';

export interface ChatItemRowProps {
  item: ChatItem;
  previous?: ChatItem;
  next?: ChatItem;
  product: ChatProduct;
  /** A pressed answer, which is sent as the customer's message. */
  onOptionPress: (title: string) => void;
  onActionPress: (item: Extract<ChatItem, { type: 'action' }>) => void;
  onLinkPress: (item: Extract<ChatItem, { type: 'link' }>) => void;
  /** A link within a message's text. */
  onTextLinkPress: (link: string) => void;
  onAttachmentLinkPress: () => void;
}

/** One row of a chat. */
export function ChatItemRow({ item, ...props }: ChatItemRowProps) {
  const align = item.side === 'right' ? 'flex-end' : 'flex-start';
  return (
    <Box alignItems={align} marginBottom="s">
      {item.type === 'message' ? <Text>{item.message}</Text> : null}
      {item.type === 'typing' ? <Text>…</Text> : null}
      {item.type === 'attachment' ? <Text>{item.messageText}</Text> : null}
      {item.type === 'end-mark' ? <Text>{templateTs1('supportChatEndMark')}</Text> : null}
      {item.type === 'action' ? (
        <TextButton text={item.message} onPress={() => props.onActionPress(item)} />
      ) : null}
      {item.type === 'link' ? (
        <TextButton text={item.message} onPress={() => props.onLinkPress(item)} />
      ) : null}
      {item.type === 'option'
        ? item.options.map(({ id, title }) => (
            <TextButton key={id} text={title} onPress={() => props.onOptionPress(title)} />
          ))
        : null}
    </Box>
  );
}

const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableContainer accessibilityRole="button" onPress={onPress}>
    <Text color="contentLink">{text}</Text>
  </PressableContainer>
);
