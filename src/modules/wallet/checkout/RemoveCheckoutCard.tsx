/*
 * Pairs a button with a confirmation dialog, both driven by `useRemoveCard`. The button merely
 * opens the question; the removal starts from the dialog's confirm button.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { useRemoveCard } from '../settings/useRemoveCard';
import './strings';

/** Takes a card out of the wallet, once the shopper has confirmed it. */
export function RemoveCheckoutCard({ card }: { card: WalletCard }) {
  // `isRemoving` shows the confirm button as loading and disables cancel, so the dialog's cancel
  // button can't be used while a removal is under way. The hook is bound to this card's id, and
  // the button names the same card by its last four digits.
  const { question, remove, isRemoving } = useRemoveCard(card.card_id);
  return (
    <Box marginTop="m">
      <Button
        variant="tertiary"
        color={getProductButtonColor('Wallet')}
        onPress={question.open}
        analytics={['WalletEcomRemoveCard']}
        testID="wallet-ecom-remove"
      >
        {templateTs1('walletEcomRemove', { lastFour: card.last_4 })}
      </Button>
      <ConfirmDialogModal
        isVisible={question.isVisible}
        header={templateTs1('walletEcomRemoveTitle')}
        primaryBody={templateTs1('walletEcomRemoveText')}
        confirmButtonText={templateTs1('walletEcomRemoveButton')}
        confirmButtonLoading={isRemoving}
        onConfirmPress={remove}
        onCancelPress={question.close}
        cancelButtonDisabled={isRemoving}
        product="Wallet"
        testID="wallet-ecom-remove-dialog"
      />
    </Box>
  );
}
