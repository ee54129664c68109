import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import { getPlaceInRun } from './bubbleRuns';
import {
  ChatActionMessage,
  ChatAttachmentMessage,
  ChatMessage,
  ChatTypingIndicator,
} from './ChatMessage';
import { ChatOptionList } from './ChatOptionList';
import { MessageProfile, PROFILE_SIDE } from './MessageProfile';
import './strings';

export interface ChatItemRowProps {
  item: ChatItem;
  previous?: ChatItem;
  next?: ChatItem;
  product: ChatProduct;
  /** Whether what was pressed before is still being done. */
  isBusy: boolean;
  /** A pressed answer, which is sent as the customer's message. Says whether it was. */
  onOptionPress: (title: string) => Promise<boolean>;
  onActionPress: (item: Extract<ChatItem, { type: 'action' }>) => void;
  onLinkPress: (item: Extract<ChatItem, { type: 'link' }>) => void;
  /** A link within a message's text. */
  onTextLinkPress: (link: string) => void;
  onAttachmentLinkPress: () => void;
}

/** One row of a chat: what is said, by whom, and once they pause when. */
export function ChatItemRow(props: ChatItemRowProps) {
  const { item, previous, next, product } = props;
  if (item.type === 'end-mark') {
    return <ChatMark text={templateTs1('supportChatEndMark')} testID="support-chat-end-mark" />;
  }
  const testID = `support-chat-${item.type}`;
  const place = getPlaceInRun(item, previous, next);
  const beginsSide = previous?.side !== item.side || previous.type === 'end-mark';
  const profile =
    item.type === 'option' ? (
      // Answers go once one is picked, and leave nobody behind.
      <Box width={PROFILE_SIDE} />
    ) : (
      <MessageProfile
        side={item.side}
        product={item.product ?? product}
        isHidden={!place.isFirst && !beginsSide}
        testID={testID}
      />
    );
  const isCustomer = item.side === 'right';
  const isJoined = !place.isFirst && !beginsSide && item.type !== 'option';
  return (
    // Who speaks is read out before what they say.
    <Box
      flexDirection={isCustomer ? 'row-reverse' : 'row'}
      gap="xs"
      marginTop={isJoined ? 'tiny' : 'm'}
    >
      {profile}
      <Box flex={1} {...(isCustomer ? { marginStart: 'xl' } : { marginEnd: 'xl' })}>
        {drawItem(props, place, testID)}
        {place.isLast ? <ChatMessageTime item={item} testID={testID} /> : null}
      </Box>
    </Box>
  );
}

function drawItem(
  props: ChatItemRowProps,
  place: ReturnType<typeof getPlaceInRun>,
  testID: string,
): ReactNode {
  const { item, isBusy } = props;
  const common = { place, product: item.product ?? props.product, disabled: isBusy, testID };
  switch (item.type) {
    case 'message':
      return (
        <ChatMessage
          {...common}
          side={item.side}
          message={item.message}
          onLinkPress={props.onTextLinkPress}
        />
      );
    case 'typing':
      return <ChatTypingIndicator side={item.side} testID={testID} />;
    case 'action':
      return (
        <ChatActionMessage
          {...common}
          message={item.message}
          onPress={() => props.onActionPress(item)}
        />
      );
    case 'link':
      return (
        <ChatActionMessage
          {...common}
          message={item.message}
          onPress={() => props.onLinkPress(item)}
        />
      );
    case 'attachment':
      return (
        <ChatAttachmentMessage
          {...common}
          message={item.messageText}
          messageLinkText={item.messageLinkText}
          onPress={props.onAttachmentLinkPress}
        />
      );
    case 'option':
      return (
        <ChatOptionList
          options={item.options}
          onOptionPress={props.onOptionPress}
          testID={testID}
        />
      );
  }
}

const ChatMessageTime = ({ item, testID }: { item: ChatItem; testID: string }) => (
  <Box
    alignSelf={item.side === 'right' ? 'flex-end' : 'flex-start'}
    marginTop="tiny"
    testID={`${testID}-time-container`}
  >
    <Text variant="title-xs-regular" color="contentTertiary" testID={`${testID}-time-text`}>
      {item.isUnsure ? templateTs1('supportChatUnsure') : toDateFormat(item.timestamp, 'l_time')}
    </Text>
  </Box>
);

/** A line across the chat, about the chat itself. */
export const ChatMark = ({ text, testID }: { text: string; testID: string }) => (
  <Box alignItems="center" marginTop="m" testID={`${testID}-container`}>
    <Text variant="title-xs-regular" color="contentTertiary" testID={`${testID}-text`}>
      {text}
    </Text>
  </Box>
);
