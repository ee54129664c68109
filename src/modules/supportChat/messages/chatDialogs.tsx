import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import './strings';

interface ChatEndConfirmationModalProps {
  isVisible: boolean;
  header: string;
  primaryBody: string;
  confirmButtonText: string;
  onConfirmPress: () => void;
  cancelButtonText: string;
  onCancelPress: () => void;
  product: ChatProduct;
  testID: string;
}

/** Asks before a chat ends. */
export const ChatEndConfirmationModal = (props: ChatEndConfirmationModalProps) => (
  <ConfirmDialog
    visible={props.isVisible}
    title={props.header}
    body={props.primaryBody}
    testID={props.testID}
    buttons={
      <>
        <Button
          onPress={props.onConfirmPress}
          analytics={['ConfirmButton']}
          testID={`${props.testID}-confirm-button`}
        >
          {props.confirmButtonText}
        </Button>
        <Button
          variant="tertiary"
          onPress={props.onCancelPress}
          analytics={['CancelButton']}
          testID={`${props.testID}-cancel-button`}
        >
          {props.cancelButtonText}
        </Button>
      </>
    }
  />
);

interface PayLaterChatConfirmDialogProps {
  visible: boolean;
  variation: 'ONGOING_CHAT' | 'EXIT_CHAT' | 'ATTACHMENT_FAILED' | 'ATTACHMENT_PERMISSIONS';
  product: ChatProduct;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What a pay-later chat asks or tells. */
export const PayLaterChatConfirmDialog = (props: PayLaterChatConfirmDialogProps) => (
  <ChatEndConfirmationModal
    isVisible={props.visible}
    header={templateTs1('payLaterChatConfirmDialogAttachmentFailedTitle')}
    primaryBody=""
    confirmButtonText={templateTs1('payLaterChatConfirmDialogAttachmentFailedConfirmButton')}
    cancelButtonText={templateTs1('payLaterChatConfirmDialogAttachmentFailedCancelButton')}
    onConfirmPress={props.onConfirm}
    onCancelPress={props.onCancel}
    product={props.product}
    testID="pay-later-chat-error-modal"
  />
);

interface ChatErrorConfirmDialogProps {
  visible: boolean;
  onCancel: () => void;
  product: ChatProduct;
}

/** Says that there is no chat, and who else can help. */
export const ChatErrorConfirmDialog = ({ visible, onCancel }: ChatErrorConfirmDialogProps) => (
  <ConfirmDialog
    visible={visible}
    title={templateTs1('supportChatInitializationErrorTitle')}
    body={templateTs1('supportChatInitializationErrorBody')}
    testID="support-chat-error-modal"
    buttons={
      <Button
        onPress={onCancel}
        analytics={['SupportChatErrorModalCancelButton']}
        testID="support-chat-error-modal-cancel-button"
      >
        {templateTs1('supportChatCancelButton')}
      </Button>
    }
  />
);
