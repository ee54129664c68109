import { useNavigation } from '@react-navigation/native';
import { useModal } from '@/core/hooks/useModal';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { type LinkedAccount, LinkedAccountStatus } from '@/domain/banking/endpoints';
import { DeviceState } from '@/domain/financialDevices/endpoints';
import type { DevicePress } from './LinkedFinancialDevice';
import { useLinkedAccountLists } from './useLinkedAccountLists';
import { useRemoval } from './useRemoval';

/** Everything that the screen of linked accounts shows and does. */
export function useLinkedAccountsScreen() {
  const { navigate } = useNavigation();
  const { debts, ...lists } = useLinkedAccountLists();
  const removal = useRemoval(debts);
  const pendingDialog = useModal();
  function getAccountActionForStatus(account: LinkedAccount): () => void {
    switch (account.status) {
      case LinkedAccountStatus.SameDayMicroDepositPending:
        return () =>
          navigate('Plaid', { action: 'VERIFY', linkedAccountId: account.linked_account_id });
      case LinkedAccountStatus.AutomaticMicroDepositPending:
      case LinkedAccountStatus.ManualReviewPending:
        return pendingDialog.open;
      default:
        return () => removal.promptAccountAction(account);
    }
  }

  function onDevicePress({ device, operation, plaidState }: DevicePress) {
    if (operation === 'remove') removal.promptDeviceAction(device);
    else if (plaidState === DeviceState.SameDayMicroDepositPending) {
      navigate('FinancialDevices', {
        screen: 'FinancialDevicesVerifyBankAccountPlaid',
        params: { financialDeviceId: device.financial_device_id },
      });
    } else navigate('MoveMoney', { screen: 'LinkedAccountsPendingVerification' });
  }

  return {
    ...lists,
    getAccountActionForStatus,
    onDevicePress,
    onCardPress: removal.promptDebitCardAction,
    linkBank: () => navigate('Plaid', { action: 'LINK' }),
    addCard: useOpenRoute('DebitCard', {
      screen: 'AddDebitCardScreen',
      params: { role: 'BOTH', product: 'Cash' },
    }),
    removalDialogs: removal.dialogs,
    pendingDialog,
  };
}
