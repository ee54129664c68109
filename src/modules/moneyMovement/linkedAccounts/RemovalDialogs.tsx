import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import {
  selectIsBankingActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatDeviceName, isBankAccountDevice } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { useRemoval } from './useRemoval';
import './strings';

type RemovalDialogsProps = ReturnType<typeof useRemoval>['dialogs'];

/** What is asked before a removal, and what is said when there can be none. */
export function RemovalDialogs(props: RemovalDialogsProps) {
  const { removal, question, refusal, refusalDialog, cantRemoveDialog, isRemoving, confirm } =
    props;
  const isBankingUser = useAppSelector(selectIsBankingActiveUser);
  const isPayLaterUser = useAppSelector(selectIsPayLaterUser);
  const { accountToRemove: account, walletDeviceToRemove: card, deviceToRemove } = removal ?? {};
  const asking = (isAsked: boolean) => ({
    visible: question.isVisible && isAsked,
    loading: isRemoving,
    onConfirmPress: confirm,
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

interface ConfirmRemovalDialogProps {
  visible: boolean;
  title: string;
  body: string;
  loading: boolean;
  /** The dialog stays until what this returns has settled. */
  onConfirmPress: () => unknown;
  /** Closes the dialog, also after a confirmation. */
  onCancelPress: () => void;
  testID: string;
}

export function ConfirmRemovalDialog(props: ConfirmRemovalDialogProps) {
  const { loading, onConfirmPress, onCancelPress, ...dialog } = props;
  async function confirm() {
    await onConfirmPress();
    onCancelPress();
  }
  return (
    <ConfirmDialog
      {...dialog}
      icon="GenericWarningCircle"
      product="Cash"
      confirmButtonText={templateTs1('continue')}
      onConfirmPress={() => void confirm()}
      confirmButtonLoading={loading}
      confirmButtonAnalytics={['LinkedAccountUnlinkDialogConfirmButton']}
      cancelButtonText={templateTs1('cancel')}
      onCancelPress={onCancelPress}
      cancelButtonDisabled={loading}
      cancelButtonAnalytics={['LinkedAccountUnlinkDialogCancelButton']}
      onCloseButton={loading ? undefined : onCancelPress}
    />
  );
}

interface ConfirmDeleteDeviceDialogProps
  extends Omit<ConfirmRemovalDialogProps, 'title' | 'body' | 'onConfirmPress'> {
  device?: FinancialDevice;
  onConfirmPress: (device: FinancialDevice) => unknown;
}

export function ConfirmDeleteDeviceDialog(props: ConfirmDeleteDeviceDialogProps) {
  const { device, onConfirmPress, ...dialog } = props;
  return (
    <ConfirmRemovalDialog
      {...dialog}
      title={templateTs1('unlinkAccountSheetRemoveText')}
      body={device ? describe(device) : ''}
      onConfirmPress={() => device && onConfirmPress(device)}
    />
  );
}

function describe(device: FinancialDevice): string {
  const accountName = formatDeviceName(device);
  const accountNumberLastFour = isBankAccountDevice(device) ? device.account_number_last4 : '';
  return accountNumberLastFour
    ? templateTs1('unlinkAccountSheetRemoveHelperText', { accountName, accountNumberLastFour })
    : templateTs1('unlinkUnnumberedAccountHelperText', { accountName });
}

interface CantRemoveDeviceDialogProps {
  visible: boolean;
  hideDialog: () => void;
  testID: string;
}

export const CantRemoveDeviceDialog = ({ hideDialog, ...dialog }: CantRemoveDeviceDialogProps) => (
  <ConfirmDialog
    {...dialog}
    icon="GenericWarningCircle"
    product="Cash"
    title={templateTs1('financialDeviceUnlinkUnableHeader')}
    body={templateTs1('financialDeviceUnlinkUnableBodyDefault')}
    confirmButtonText={templateTs1('okay')}
    onConfirmPress={hideDialog}
    confirmButtonAnalytics={['CantDeleteDeviceDialogConfirmButton']}
    onCloseButton={hideDialog}
  />
);

type Products = { isBankingUser: boolean; isPayLaterUser: boolean };

export const getRemoveDebitCardConfirmDialogBody = (products: Products): string =>
  templateTs1('unlinkWalletDeviceSheetRemoveHelperText', {
    userEnrollments: getRemoveDebitCardConfirmDialogBodyEnrollments(products),
  });

/** The products that lose the card. The wallet always does. */
function getRemoveDebitCardConfirmDialogBodyEnrollments(products: Products): string {
  const others = [
    products.isBankingUser && templateTs1('unlinkWalletDeviceSheetRemoveVantuCash'),
    products.isPayLaterUser && templateTs1('unlinkWalletDeviceSheetRemoveVantuLoans'),
  ].filter(Boolean);
  const wallet = templateTs1('unlinkWalletDeviceSheetRemoveTamlo');
  if (others.length === 0) return wallet;
  return [others.join(', '), templateTs1('unlinkWalletDeviceSheetRemoveAnd'), wallet].join(
    templateTs1('space'),
  );
}
