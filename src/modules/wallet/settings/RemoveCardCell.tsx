import { useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRemoveCard } from './useRemoveCard';
import './strings';

interface RemoveCardCellProps {
  cardId: string;
  lastFour?: string;
  testID: string;
}

/** Takes the card out of the wallet, once the customer has confirmed it. */
export function RemoveCardCell({ cardId, lastFour, testID }: RemoveCardCellProps) {
  const { goBack } = useNavigation();
  const { question, remove, isRemoving } = useRemoveCard(cardId, goBack);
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
        header={templateTs1(lastFour ? 'walletRemoveCardEndingInTitle' : 'walletRemoveCardTitle', {
          lastFour,
        })}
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
