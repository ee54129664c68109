/*
 * Holds the dialogs that interrupt a support chat: one before it ends, one for the pay-later
 * questions and one for when it can't be opened. Each wraps `ConfirmDialog`, keeps no state of its
 * own and reports presses through the caller's handlers, so the caller decides when it shows. For
 * loans, `ChatEndConfirmationModal` hands over to `PayLaterChatConfirmDialog`, which takes its
 * words from a table instead of from its props. Closing a dialog without a button runs the same
 * handler as its cancel button.
 */
import { Linking } from 'react-native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ChatProduct } from '@/domain/supportChat/chatTypes';
import { CREDIT_CARD_OSN_PHONE_NUMBER, SUPPORT_NUMBER_LINK } from '@/domain/supportChat/constants';
import { isWeb } from '@/platform/os';
import './strings';

/**
 * The texts arrive ready to show, already translated from their string keys. They and `testID`
 * count only for products other than 'Loans', whose dialog has fixed ones.
 */
interface ChatEndConfirmationModalProps {
  isVisible: boolean;
  header: string;
  primaryBody: string;
  confirmButtonText: string;
  onConfirmPress: () => void;
  cancelButtonText: string;
  /**
   * Also runs when the dialog is asked to close, so it has to suit a customer who merely dismisses
   * the question.
   */
  onCancelPress: () => void;
  product: ChatProduct;
  testID: string;
}

/** Asks before a chat ends. */
export function ChatEndConfirmationModal(props: ChatEndConfirmationModalProps) {
  const {
    isVisible,
    product,
    testID,
    onConfirmPress,
    onCancelPress,
    header,
    primaryBody,
    confirmButtonText,
    cancelButtonText,
  } = props;
  const color = getProductButtonColor(product);
  // Loans go to the 'EXIT_CHAT' texts and the test IDs of the pay-later dialog. A changed `header`
  // or `primaryBody` therefore has no effect here; change the strings behind
  // `PAY_LATER_TEXTS.EXIT_CHAT` instead.
  if (product === 'Loans') {
    return (
      <PayLaterChatConfirmDialog
        visible={isVisible}
        variation="EXIT_CHAT"
        product={product}
        onConfirm={onConfirmPress}
        onCancel={onCancelPress}
      />
    );
  }
  return (
    <ConfirmDialog
      visible={isVisible}
      onRequestClose={onCancelPress}
      title={header}
      body={primaryBody}
      product="Cash"
      testID={testID}
      buttons={
        <>
          <Button
            color={color}
            onPress={onConfirmPress}
            analytics={['ConfirmButton']}
            testID={`${testID}-confirm-button`}
          >
            {confirmButtonText}
          </Button>
          <Button
            variant="tertiary"
            color={color}
            onPress={onCancelPress}
            analytics={['CancelButton']}
            testID={`${testID}-cancel-button`}
          >
            {cancelButtonText}
          </Button>
        </>
      }
    />
  );
}

/**
 * These are keys of the string table, not texts; `templateTs1` looks them up while the dialog
 * renders. `as const` keeps each key as its literal type, and the top-level names become the
 * allowed values of `variation`. A variation that has nothing to add to its title sets `body` to
 * undefined, as 'ATTACHMENT_FAILED' does.
 */
const PAY_LATER_TEXTS = {
  ONGOING_CHAT: {
    title: 'payLaterChatConfirmDialogOngoingChatTitle',
    body: 'payLaterChatConfirmDialogOngoingChatBody',
    confirm: 'payLaterChatConfirmDialogOngoingChatConfirmButton',
    cancel: 'payLaterChatConfirmDialogOngoingChatCancelButton',
  },
  EXIT_CHAT: {
    title: 'payLaterChatConfirmDialogExitChatTitle',
    body: 'payLaterChatConfirmDialogExitChatBody',
    confirm: 'payLaterChatConfirmDialogExitChatConfirmButton',
    cancel: 'payLaterChatConfirmDialogExitChatCancelButton',
  },
  ATTACHMENT_FAILED: {
    title: 'payLaterChatConfirmDialogAttachmentFailedTitle',
    body: undefined,
    confirm: 'payLaterChatConfirmDialogAttachmentFailedConfirmButton',
    cancel: 'payLaterChatConfirmDialogAttachmentFailedCancelButton',
  },
  ATTACHMENT_PERMISSIONS: {
    title: 'payLaterChatConfirmDialogAttachmentPermissionsTitle',
    body: 'payLaterChatConfirmDialogAttachmentPermissionsBody',
    confirm: 'payLaterChatConfirmDialogAttachmentPermissionsConfirmButton',
    cancel: 'payLaterChatConfirmDialogAttachmentPermissionsCancelButton',
  },
} as const;

interface PayLaterChatConfirmDialogProps {
  visible: boolean;
  /**
   * Follows the table, so an entry added there can be asked for at once, and a misspelt one fails
   * to compile.
   */
  variation: keyof typeof PAY_LATER_TEXTS;
  product: ChatProduct;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What a pay-later chat asks or tells. */
export function PayLaterChatConfirmDialog(props: PayLaterChatConfirmDialogProps) {
  const { visible, variation, product, onConfirm, onCancel } = props;
  // `body` may be undefined here, which is why it is checked before the lookup: for
  // 'ATTACHMENT_FAILED' no key reaches `templateTs1`, and the dialog gets no body.
  const { title, body, confirm, cancel } = PAY_LATER_TEXTS[variation];
  const color = getProductButtonColor(product);
  return (
    <ConfirmDialog
      visible={visible}
      onRequestClose={onCancel}
      icon="GenericWarningCircle"
      title={templateTs1(title)}
      body={body && templateTs1(body)}
      product={product}
      testID="pay-later-chat-error-modal"
      buttons={
        <>
          <Button
            color={color}
            onPress={onConfirm}
            analytics={['PayLaterChatErrorModalConfirmButton']}
            testID="pay-later-chat-error-modal-confirm-button"
          >
            {templateTs1(confirm)}
          </Button>
          <Button
            variant="tertiary"
            color={color}
            onPress={onCancel}
            analytics={['PayLaterChatErrorModalCancelButton']}
            testID="pay-later-chat-error-modal-cancel-button"
          >
            {templateTs1(cancel)}
          </Button>
        </>
      }
    />
  );
}

/**
 * There is no confirm handler, because the other button acts by itself: it opens a phone link and
 * leaves the dialog's visibility to the caller.
 */
interface ChatErrorConfirmDialogProps {
  visible: boolean;
  onCancel: () => void;
  product: ChatProduct;
}

/** Says that there is no chat, and who else can help. */
export function ChatErrorConfirmDialog(props: ChatErrorConfirmDialogProps) {
  const { visible, onCancel, product } = props;
  // One flag picks both the number named in the body and the link that the call button opens, so a
  // change to either choice has to be made in both places.
  const isCreditCard = product === 'CreditCard';
  // Loans and the web get no call button, though the body still names a number. Closing is then
  // the only action and takes the 'primary' look: a 'CreditCard' chat on a phone shows the call
  // button and a 'secondary' close button, the same chat on the web a single 'primary' one.
  const canCall = product !== 'Loans' && !isWeb();
  const color = getProductButtonColor(product);
  return (
    <ConfirmDialog
      visible={visible}
      onRequestClose={onCancel}
      icon="GenericWarningCircle"
      title={templateTs1('supportChatInitializationErrorTitle')}
      body={
        isCreditCard
          ? templateTs1('supportChatInitializationErrorBodyCreditCard', {
              phone: config.CREDIT_CARD_OSN_CS_PHONE_NUMBER,
            })
          : templateTs1('supportChatInitializationErrorBody', {
              phone: config.CUSTOMER_SUPPORT_PHONE,
            })
      }
      product={product}
      testID="support-chat-error-modal"
      buttons={
        <>
          {canCall ? (
            <Button
              color={color}
              onPress={() =>
                Linking.openURL(isCreditCard ? CREDIT_CARD_OSN_PHONE_NUMBER : SUPPORT_NUMBER_LINK)
              }
              analytics={['SupportChatErrorModalConfirmButton']}
              testID="support-chat-error-modal-confirm-button"
            >
              {templateTs1('supportChatConfirmButton')}
            </Button>
          ) : null}
          <Button
            variant={canCall ? 'secondary' : 'primary'}
            color={color}
            onPress={onCancel}
            analytics={['SupportChatErrorModalCancelButton']}
            testID="support-chat-error-modal-cancel-button"
          >
            {templateTs1('supportChatCancelButton')}
          </Button>
        </>
      }
    />
  );
}
