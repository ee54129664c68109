import { useEffect, useEffectEvent, useState } from 'react';
import { toCurrencyFormat } from '@/core/format/currency';
import { getChatProduct } from '@/domain/supportChat/chatTypes';
import type { ChatProductType } from '@/domain/supportChat/endpoints';
import { endChat, joinChat, startChat } from '@/domain/supportChat/supportChat';
import { getChat } from '@/domain/supportChat/supportChatSlice';
import { useLeaveChatScreen } from './ChatScreenHeader';
import { ChatErrorConfirmDialog, PayLaterChatConfirmDialog } from './messages/chatDialogs';
import type { CreditCardChatReason } from './routes';
import { SupportChat } from './SupportChat';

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
  const {
    origin,
    productType,
    productId,
    displayName,
    isAnonymous,
    onClose,
    creditCardChatReason: reason,
    hideMinimizeButton,
  } = props;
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
      if (isWanted) await startChat(reason && toText(reason));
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
        hideMinimizeButton={hideMinimizeButton}
        product={product}
        onStartNewChat={startNewChat}
      />
      <ChatErrorConfirmDialog visible={problem === 'failed'} onCancel={leave} product={product} />
      <PayLaterChatConfirmDialog
        variation="ONGOING_CHAT"
        product={product}
        visible={problem === 'other chat'}
        onConfirm={startNewChat}
        onCancel={goOn}
      />
    </>
  );
}

/** What the issuer's agents read before the first message. */
const toText = ({ transaction, merchantName }: CreditCardChatReason) =>
  [merchantName, toCurrencyFormat(Math.abs(transaction.amount)), transaction.transaction_date]
    .filter(Boolean)
    .join(', ');
