/*
 * Prepares the list of recurring transfers and the ways out of it: into the details of one, or
 * through the type sheet into setting up a new one. The list is read again on each mount.
 */
import { useNavigation } from '@react-navigation/native';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { createUuid } from '@/platform/createUuid';
import { useRecurringTransfers } from './useRecurringTransfers';

/** Everything that the list of recurring transfers shows and does. */
export function useRecurringTransfersScreen() {
  const { navigate } = useNavigation();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const permissions = useTransferPermissions();

  // The outer call runs at render and fixes the screen and type; the inner one runs on the press.
  // The key is therefore made per press, giving each attempt its own, and the empty ids mean that
  // no account is chosen yet.
  const start = (screen: 'AddMoney' | 'TransferMoney', transferType: TransferType) => () => {
    closeSheet();
    navigate('MoveMoney', {
      screen,
      params: {
        transferType,
        fromAccountId: '',
        toAccountId: '',
        isRecurrent: true,
        idempotencyKey: createUuid(),
      },
    });
  };

  return {
    transfers: useRecurringTransfers({ isAnew: true }),
    canSetUp: permissions.userCanRepeatTransfers,
    actionSheetRef,
    chooseType: openSheet,
    // Only banks, never cards, give money again and again.
    handleAddMoneyPressed: start('AddMoney', 'external-to-pocket'),
    handleTransferMoneyPressed: start('TransferMoney', 'pocket-to-pocket'),
    openDetails: (transferId: string) =>
      navigate('MoveMoney', { screen: 'RecurringTransferDetails', params: { transferId } }),
  };
}
