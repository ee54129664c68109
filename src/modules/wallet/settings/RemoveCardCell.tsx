import { useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRemoveWalletCardMutation } from '@/domain/wallet/haldenWalletApi';
import './strings';

interface RemoveCardCellProps {
  cardId: string;
  testID: string;
}

/** Takes the card out of the wallet, once the customer has confirmed it. */
export function RemoveCardCell({ cardId, testID }: RemoveCardCellProps) {
  const question = useModal();
  const { remove, isRemoving } = useRemoveCard(cardId, question.close);
  return (
    <>
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('walletRemoveCardLabel')}
        LeftmostColumn={
          <VANTUIcon name="GenericCloseCircle" size="sxl" testID={`${testID}-icon`} />
        }
        accessibilityRole="button"
        chevron={false}
        onPress={question.open}
        analytics={['WalletRemoveCard']}
        testID={testID}
      />
      <ConfirmDialogModal
        isVisible={question.isVisible}
        header={templateTs1('walletRemoveCardTitle')}
        primaryBody={templateTs1('walletRemoveCardText')}
        confirmButtonText={templateTs1('walletRemoveCardButton')}
        confirmButtonLoading={isRemoving}
        onConfirmPress={remove}
        onCancelPress={question.close}
        cancelButtonDisabled={isRemoving}
        testID="remove-card-dialog"
      />
    </>
  );
}

function useRemoveCard(card_id: string, closeQuestion: () => void) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runAlone = useOneAtATime();
  const [removeCard, { isLoading }] = useRemoveWalletCardMutation();
  const remove = () =>
    runAlone(async () => {
      const { error } = await removeCard({ card_id });
      closeQuestion();
      if (error) {
        dispatch(
          showErrorModal({
            headerText: templateTs1('walletCardNotRemovedTitle'),
            subheaderText: templateTs1('walletCardNotRemovedText'),
          }),
        );
        return;
      }
      navigation.goBack();
      toast.show({ header: templateTs1('walletCardRemoved'), product: 'Wallet' });
    });
  return { remove, isRemoving: isLoading };
}
