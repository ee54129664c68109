import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ChatItem } from '@/domain/supportChat/ChatItem';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import { ChatInput } from '@/modules/supportChat/messages/ChatInput';
import { ChatItemRow } from '@/modules/supportChat/messages/ChatItemRow';
import {
  ChatEndConfirmationModal,
  ChatErrorConfirmDialog,
  PayLaterChatConfirmDialog,
} from '@/modules/supportChat/messages/chatDialogs';
import { GalleryPage } from './GalleryPage';
import { GallerySample } from './GallerySample';

const Root = createNativeStackNavigator();

/** What stands in a chat with support: everything that can be said, and the field to answer in. */
export const GallerySupportChat = () => (
  <GalleryPage label="Support chat">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Chat" component={Chat} />
    </Root.Navigator>
  </GalleryPage>
);

type Said<Type extends ChatItem['type']> = Omit<
  Extract<ChatItem, { type: Type }>,
  'id' | 'side' | 'type' | 'timestamp' | 'product'
>;

const say = <Type extends ChatItem['type']>(
  type: Type,
  minute: number,
  said: Said<Type>,
  side: ChatItem['side'] = 'left',
) => {
  const timestamp = `2026-03-02T15:${String(minute).padStart(2, '0')}:00.000Z`;
  return { id: `${type}-${JSON.stringify(said)}`, side, type, timestamp, ...said } as ChatItem;
};

const CHAT = [
  say('message', 1, { message: 'Hi Nadia! What can we help you with?' }),
  say('option', 1, {
    options: ['A payment', 'My card', 'Something else that takes more words'].map((title) => ({
      id: title,
      title,
    })),
  }),
  say('message', 2, { message: 'My card' }, 'right'),
  say('message', 2, { message: 'It was **declined**.\n1 * 2 * 3 = 6, isn’t it?' }, 'right'),
  say('message', 3, {
    message:
      '### Why cards are declined\n\n1. The card is *locked*\n2. The balance is too low:\n   - pockets don’t count\n   - credit does\n\nSee [your card](https://tamlo.example/card) or [a very long page name that takes more than one line](https://tamlo.example/help).',
  }),
  say('message', 3, {
    message: 'Your reference is 0123456789abcdefghijklmnopqrstuvwxyz0123456789.',
  }),
  say('action', 3, {
    message: 'Talk to a person',
    action: 'ROUTE_TO_AGENT_REQUESTED',
    actionId: 'agent',
    productId: 'loan',
  }),
  say('message', 4, { message: 'ok' }, 'right'),
  ...['Sending your photo …', 'Your photo was sent.'].map((messageText) =>
    say('attachment', 4, { attachmentId: 'photo', attachmentState: '', messageText }, 'right'),
  ),
  say(
    'attachment',
    4,
    {
      attachmentId: 'photo',
      attachmentState: 'FAILED',
      messageText: 'Your photo didn’t get through.',
      messageLinkText: 'Try again',
    },
    'right',
  ),
  say('link', 6, { message: 'Report a return', link: '', linkType: 'WEBVIEW' }),
  say('typing', 6, {}),
  say('end-mark', 7, {}),
];

const PRODUCTS: ChatProduct[] = ['Brand', 'Loans', 'CreditCard'];
const PAY_LATER_VARIATIONS = [
  'ONGOING_CHAT',
  'EXIT_CHAT',
  'ATTACHMENT_FAILED',
  'ATTACHMENT_PERMISSIONS',
] as const;
const DIALOGS = ['End', ...PAY_LATER_VARIATIONS, ...PRODUCTS];

const doNothing = () => {};
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function Chat() {
  const [product, setProduct] = useState<ChatProduct>('Brand');
  const [dialog, setDialog] = useState<string>();
  const close = () => setDialog(undefined);
  return (
    <ScrollLayout>
      {PRODUCTS.map((name) => (
        <Button key={name} size="small" onPress={() => setProduct(name)} testID={`product-${name}`}>
          {name}
        </Button>
      ))}
      {CHAT.map((item, index) => (
        <ChatItemRow
          key={item.id}
          item={item}
          previous={CHAT[index - 1]}
          next={CHAT[index + 1]}
          product={product}
          isBusy={false}
          // The answer doesn't get through, and can be given again.
          onOptionPress={() => wait(1000).then(() => false)}
          onActionPress={doNothing}
          onLinkPress={doNothing}
          onTextLinkPress={doNothing}
          onAttachmentLinkPress={doNothing}
        />
      ))}
      <InputSample label="Sent after a second" send={() => wait(1000).then(() => true)} />
      <InputSample label="Never sent" send={() => wait(1000).then(() => false)} />
      <InputSample label="With photos" showAttachmentButton />
      {DIALOGS.map((name) => (
        <Button key={name} size="small" onPress={() => setDialog(name)} testID={`dialog-${name}`}>
          {`Dialog: ${name}`}
        </Button>
      ))}
      <ChatEndConfirmationModal
        isVisible={dialog === 'End'}
        header="End this chat?"
        primaryBody="To come back to it later, minimize it instead."
        confirmButtonText="End chat"
        cancelButtonText="Keep it open"
        onConfirmPress={close}
        onCancelPress={close}
        product="Brand"
        testID="end"
      />
      {PAY_LATER_VARIATIONS.map((variation) => (
        <PayLaterChatConfirmDialog
          key={variation}
          visible={dialog === variation}
          variation={variation}
          product="Loans"
          onConfirm={close}
          onCancel={close}
        />
      ))}
      {PRODUCTS.map((name) => (
        <ChatErrorConfirmDialog
          key={name}
          visible={dialog === name}
          product={name}
          onCancel={close}
        />
      ))}
    </ScrollLayout>
  );
}

interface InputSampleProps {
  label: string;
  send?: () => Promise<boolean>;
  showAttachmentButton?: boolean;
}

function InputSample({ label, send, showAttachmentButton = false }: InputSampleProps) {
  const [isSending, setIsSending] = useState(false);
  return (
    <GallerySample label={label}>
      <ChatInput
        canSend={!isSending && send !== undefined}
        onSendTypingEvent={doNothing}
        onSend={async () => {
          setIsSending(true);
          const isSent = (await send?.()) ?? false;
          setIsSending(false);
          return isSent;
        }}
        showAttachmentButton={showAttachmentButton}
        onPressUploadAttachment={doNothing}
      />
    </GallerySample>
  );
}
