import { createRestyleComponent, createVariant, type VariantProps } from '@shopify/restyle';
import type { ComponentType } from 'react';
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import type { Theme } from 'vantu-ui/theme/vantuThemeConfig';
import { MarkdownText } from '@/components/markdown/MarkdownText';
import { getPlainText, isMarkdownFormat } from '@/components/markdown/markdown';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import { getMessageVariant, type PlaceInRun } from './bubbleRuns';
import './strings';

const ChatMessageBox = createRestyleComponent(
  [
    createVariant({ themeKey: 'chatMessageBoxVariants' }) as never,
    createVariant({ property: 'sideVariant', themeKey: 'chatMessageBoxSideVariants' }) as never,
  ],
  Box,
) as unknown as ComponentType<
  BoxProps &
    VariantProps<Theme, 'chatMessageBoxVariants'> &
    Partial<VariantProps<Theme, 'chatMessageBoxSideVariants', 'sideVariant'>>
>;

interface BubbleProps extends BoxProps {
  side: ChatItem['side'];
  place?: PlaceInRun;
}

/** What somebody says, joined to what else they have just said. */
const Bubble = ({ side, place = { isFirst: true, isLast: true }, ...box }: BubbleProps) => (
  <ChatMessageBox
    variant={getMessageVariant(place, side)}
    sideVariant={side === 'right' ? 'customer' : 'agent'}
    alignSelf={side === 'right' ? 'flex-end' : 'flex-start'}
    maxWidth="100%"
    {...box}
  />
);

interface ChatMessageProps {
  side: ChatItem['side'];
  place: PlaceInRun;
  message: string;
  product: ChatProduct;
  onLinkPress: (link: string) => void;
  testID: string;
}

export function ChatMessage(props: ChatMessageProps) {
  const { side, place, message, product, onLinkPress, testID } = props;
  return (
    <Bubble side={side} place={place} testID={`${testID}-box`}>
      {side === 'right' ? (
        // Customers see what they wrote, whatever signs are in it.
        <Text variant="body-s-regular" color="contentPrimary" testID="chat-message-customer">
          {message}
        </Text>
      ) : (
        <AgentText product={product} onLinkPress={onLinkPress}>
          {message}
        </AgentText>
      )}
    </Bubble>
  );
}

interface AgentTextProps {
  children: string;
  product: ChatProduct;
  onLinkPress: (link: string) => void;
}

function AgentText({ children, product, onLinkPress }: AgentTextProps) {
  useAccessibilityAnnouncement({
    stringToAnnounce: templateTs1('supportChatNewMessage', { message: getPlainText(children) }),
    shouldAnnounce: true,
    announcementType: 'polite',
  });
  if (!isMarkdownFormat(children)) {
    return (
      <Text variant="body-s-regular" color="contentPrimary" testID="chat-message-system">
        {children}
      </Text>
    );
  }
  return (
    <MarkdownText
      color="contentPrimary"
      linkColor={getProductColor({ product, variant: 'Primary' }).themeColorKey}
      onLinkPress={onLinkPress}
    >
      {children}
    </MarkdownText>
  );
}

interface ChatActionMessageProps {
  place: PlaceInRun;
  message: string;
  product: ChatProduct;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/** Something that the other side offers to do. */
export const ChatActionMessage = (props: ChatActionMessageProps) => (
  <Bubble side="left" place={props.place} testID={`${props.testID}-box`}>
    <Link
      label={props.message}
      variant="title-s-medium"
      product={props.product}
      disabled={props.disabled}
      onPress={props.onPress}
      testID={`${props.testID}-link`}
    />
  </Bubble>
);

interface ChatAttachmentMessageProps {
  message: string;
  messageLinkText?: string;
  product: ChatProduct;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/** What has become of the customer's photo. */
export function ChatAttachmentMessage(props: ChatAttachmentMessageProps) {
  const { message, messageLinkText, product, disabled, onPress, testID } = props;
  return (
    <ChatMessageBox
      variant="attachmentSent"
      alignSelf="flex-end"
      maxWidth="100%"
      flexDirection="row"
      gap="xs"
      testID={`${testID}-box`}
    >
      <VANTUIcon
        name="MicroAttachment"
        size="s"
        color="contentSecondary"
        testID={`${testID}-icon`}
      />
      <Text
        color="contentSecondary"
        variant="title-s-medium"
        flexShrink={1}
        testID={`${testID}-text`}
      >
        {message}
        {messageLinkText ? ' ' : null}
        {messageLinkText ? (
          <InlineLink
            product={product}
            color={disabled ? 'contentDisabled' : undefined}
            underline={false}
            disabled={disabled}
            onPress={onPress}
            testID={testID}
          >
            {messageLinkText}
          </InlineLink>
        ) : null}
      </Text>
    </ChatMessageBox>
  );
}

const DOTS_SIDE = 16;

export const ChatTypingIndicator = ({
  side,
  testID,
}: Pick<ChatMessageProps, 'side' | 'testID'>) => (
  <Bubble side={side} testID={`${testID}-container`}>
    <Box
      height={DOTS_SIDE}
      width={DOTS_SIDE * 2}
      justifyContent="center"
      accessible
      accessibilityRole="image"
      accessibilityLabel={templateTs1('supportChatTyping')}
      testID={`${testID}-dots`}
    >
      <LoaderDots size={(DOTS_SIDE * 2) / 3} variant="contentSecondary" />
    </Box>
  </Bubble>
);
