import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { useRemoveWalletCardMutation } from '@/domain/wallet/haldenWalletApi';
import './strings';

/** Takes a card out of the wallet, once the shopper has confirmed it. */
export function RemoveCheckoutCard({ card }: { card: WalletCard }) {
  const question = useModal();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runAlone = useOneAtATime();
  const [removeCard, { isLoading }] = useRemoveWalletCardMutation();
  const remove = () =>
    runAlone(async () => {
      const { error } = await removeCard({ card_id: card.card_id });
      question.close();
      if (!error) toast.show({ header: templateTs1('walletEcomRemoved'), product: 'Wallet' });
      else
        dispatch(
          showErrorModal({
            headerText: templateTs1('walletEcomNotRemovedTitle'),
            subheaderText: templateTs1('walletEcomNotRemovedText'),
          }),
        );
    });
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
        confirmButtonLoading={isLoading}
        onConfirmPress={remove}
        onCancelPress={question.close}
        cancelButtonDisabled={isLoading}
        product="Wallet"
        testID="wallet-ecom-remove-dialog"
      />
    </Box>
  );
}
