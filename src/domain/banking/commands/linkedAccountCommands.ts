import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const linkedAccountCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandLinkPlaidAccount: command('LINK_PLAID_ACCOUNT'),
      bankingCommandVerifyPlaidSameDayDeposit: command('VERIFY_PLAID_SAME_DAY_DEPOSIT'),
      bankingCommandUnlinkLinkedAccount: command('UNLINK_LINKED_ACCOUNT', {
        showErrorModal: false,
      }),
      bankingCommandRemoveWalletDevice: command('REMOVE_WALLET_DEVICE', { showErrorModal: false }),
      bankingCommandMakeLinkedAccountBalanceInquiry: command(
        'MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY',
        { showErrorModal: false },
      ),
      bankingCommandCreatePinwheelAccessToken: command('CREATE_PINWHEEL_ACCESS_TOKEN', {
        showErrorModal: false,
      }),
      bankingCommandCreateAtomicAccessToken: command('CREATE_ATOMIC_ACCESS_TOKEN'),
      bankingCommandCardSwitchingCreateEditSession: command('CARD_SWITCHING_CREATE_EDIT_SESSION', {
        showErrorModal: false,
      }),
    };
  },
});

export const {
  useBankingCommandLinkPlaidAccountMutation,
  useBankingCommandVerifyPlaidSameDayDepositMutation,
  useBankingCommandRemoveWalletDeviceMutation,
  useBankingCommandMakeLinkedAccountBalanceInquiryMutation,
  useBankingCommandCreatePinwheelAccessTokenMutation,
  useBankingCommandCreateAtomicAccessTokenMutation,
  useBankingCommandCardSwitchingCreateEditSessionMutation,
} = linkedAccountCommands;
