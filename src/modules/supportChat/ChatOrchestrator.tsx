import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getChatProduct } from '@/domain/supportChat/chatTypes';
import type { ChatProductType } from '@/domain/supportChat/endpoints';
import { endChat, joinChat, startChat } from '@/domain/supportChat/supportChat';
import { getChat } from '@/domain/supportChat/supportChatSlice';
import { useLeaveChatScreen } from './ChatScreenHeader';
import { ChatErrorConfirmDialog } from './messages/chatDialogs';
import type { CreditCardChatReason } from './routes';
import { SupportChat } from './SupportChat';
import './strings';

interface ChatOrchestratorProps {
  origin: string;
  productType?: ChatProductType;
  productId?: string;
  displayName: string;
  /** Nobody is signed in. */
  isAnonymous: boolean;
  onClose?: () => void;
  hideMinimizeButton?: boolean;
  creditCardChatReason?: CreditCardChatReason;
}

/** Goes on with the chat there is, or starts the one that is asked for, with whoever runs it. */
export function ChatOrchestrator(props: ChatOrchestratorProps) {
  const { origin, productType, productId, displayName, isAnonymous, onClose } = props;
  const [problem, setProblem] = useState<'failed' | 'other chat'>();
  const goBack = useLeaveChatScreen();
  const leave = onClose ?? goBack;
  const product = getChatProduct(productType);

  const start = async () => {
    setProblem(undefined);
    try {
      const isWanted = await joinChat({
        chat_origin: origin,
        display_name: displayName,
        product_type: productType,
        product_id: productId,
      });
      if (isWanted) await startChat();
      else if (getChat().status === 'ended') await startNewChat();
      // Somebody helps with another product already.
      else setProblem('other chat');
    } catch {
      setProblem('failed');
    }
  };
  const startNewChat = async () => {
    await endChat();
    await start();
  };
  const goOn = () => {
    setProblem(undefined);
    startChat().catch(() => setProblem('failed'));
  };
  const startOnce = useEffectEvent(start);
  useEffect(() => void startOnce(), []);

  return (
    <>
      <SupportChat
        isAnonymous={isAnonymous}
        onClose={onClose}
        hideMinimizeButton={props.hideMinimizeButton}
        product={product}
        onStartNewChat={startNewChat}
      />
      <ChatErrorConfirmDialog visible={problem === 'failed'} onCancel={leave} product={product} />
      <OtherChatDialog
        visible={problem === 'other chat'}
        onConfirm={startNewChat}
        onCancel={goOn}
      />
    </>
  );
}

interface OtherChatDialogProps {
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Has the customer decide which of two chats it is to be. */
const OtherChatDialog = ({ visible, onConfirm, onCancel }: OtherChatDialogProps) => (
  <ConfirmDialog
    visible={visible}
    title={templateTs1('supportChatOtherChatTitle')}
    body={templateTs1('supportChatOtherChatBody')}
    testID="support-chat-other-chat-modal"
    buttons={
      <>
        <Button
          onPress={onConfirm}
          analytics={['SupportChatOtherChatConfirm']}
          testID="support-chat-other-chat-modal-confirm-button"
        >
          {templateTs1('supportChatOtherChatConfirm')}
        </Button>
        <Button
          variant="tertiary"
          onPress={onCancel}
          analytics={['SupportChatOtherChatCancel']}
          testID="support-chat-other-chat-modal-cancel-button"
        >
          {templateTs1('supportChatOtherChatCancel')}
        </Button>
      </>
    }
  />
);
