import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import {
  selectIsBankingActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { useRemoval } from '../useRemoval';
import { CantRemoveDeviceDialog } from './CantRemoveDeviceDialog';
import { ConfirmDeleteDeviceDialog } from './ConfirmDeleteDeviceDialog';
import { ConfirmRemovalDialog } from './ConfirmRemovalDialog';
import { getRemoveDebitCardConfirmDialogBody } from './getRemoveDebitCardConfirmDialogBody';
import '../strings';

type RemovalDialogsProps = ReturnType<typeof useRemoval>['dialogs'];

/** What is asked before a removal, and what is said when there can be none. */
export function RemovalDialogs(props: RemovalDialogsProps) {
  const { removal, question, refusal, refusalDialog, cantRemoveDialog } = props;
  const isBankingUser = useAppSelector(selectIsBankingActiveUser);
  const isPayLaterUser = useAppSelector(selectIsPayLaterUser);
  const { accountToRemove: account, walletDeviceToRemove: card, deviceToRemove } = removal ?? {};
  const asking = (isAsked: boolean) => ({
    visible: question.isVisible && isAsked,
    loading: props.isRemoving,
    onConfirmPress: props.confirm,
    onCancelPress: question.close,
  });
  return (
    <>
      <ConfirmRemovalDialog
        {...asking(account !== undefined)}
        title={templateTs1('unlinkAccountSheetRemoveText')}
        body={templateTs1('unlinkAccountSheetRemoveHelperText', {
          accountName: account?.account_name,
          accountNumberLastFour: account?.account_number_last_four,
        })}
        testID="remove-account-dialog"
      />
      <ConfirmRemovalDialog
        {...asking(card !== undefined)}
        title={templateTs1('unlinkWalletDeviceSheetRemoveText', {
          walletDeviceNumberLastFour: card?.accountNumberLastFour,
        })}
        body={getRemoveDebitCardConfirmDialogBody({ isBankingUser, isPayLaterUser })}
        testID="remove-card-dialog"
      />
      <ConfirmDeleteDeviceDialog
        {...asking(deviceToRemove !== undefined)}
        device={deviceToRemove}
        testID="remove-device-dialog"
      />
      <ConfirmDialog
        visible={refusalDialog.isVisible}
        icon="GenericWarningCircle"
        product="Cash"
        title={refusal?.title}
        body={refusal?.body}
        confirmButtonText={refusal?.buttonText}
        onConfirmPress={refusalDialog.close}
        onCloseButton={refusalDialog.close}
        testID="removal-refused-dialog"
      />
      <CantRemoveDeviceDialog
        visible={cantRemoveDialog.isVisible}
        hideDialog={cantRemoveDialog.close}
        testID="cant-remove-dialog"
      />
    </>
  );
}
