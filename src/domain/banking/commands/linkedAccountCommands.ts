/*
 * Defines the requests that link, check and remove outside banks and cards, along with a few that
 * fetch tokens, sessions or balances. Those that change a record carry an `isDone`, which reads
 * the bank's current list or device and judges from it whether the change took place, handing back
 * a reply where the caller expects one. Linking has no id to look for, so it compares the list in
 * the cache with a fresh one.
 */
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_LINKED_ACCOUNTS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import {
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isOfNoUse } from '@/domain/transfers/accounts/linkedAccountRules';
import {
  bankingLinkedAccountsApi,
  getBankingLinkedAccountsSelect,
} from '../bankingLinkedAccountsApi';
import { bankingWalletDevicesApi, deviceOf } from '../bankingWalletDevicesApi';
import {
  type LinkedAccount,
  LinkedAccountStatus,
  type WalletDeviceVerification,
} from '../endpoints';
import { bankingCommandsOf } from './bankingCommandsOf';
import './strings';

/**
 * Cached lists are kept by their arguments, so the read and the selector must both take them from
 * here. With other arguments the selector would look at another entry and find no earlier list.
 */
const banksOf = (store: ApiStore) => ({
  userId: selectUserId(store.getState()),
  nameWithoutLastFour: true,
});
export const readBanks = (store: ApiStore) =>
  readNow(store, bankingLinkedAccountsApi.endpoints.getBankingLinkedAccounts, banksOf(store));

/**
 * The new bank is the one that wasn't there before, or was of no use: what had expired may be linked anew under its old
 * id.
 */
export async function findNewBank(store: ApiStore) {
  // Must come before the read, which puts the fresh list into the same cache entry. For the same
  // reason a bank is found only once: on a second call it already belongs to the list from before.
  const { data: before } = getBankingLinkedAccountsSelect(banksOf(store))(store.getState());
  const now = await readBanks(store);
  // Without a cached list there is nothing to compare with, and the result is undefined rather
  // than a guess. An empty list does count: then the first bank read is the new one.
  return before && now.find((bank) => !before.some(isSameAs(bank)));
}

/**
 * Decides whether a bank read now was already there in `other`. The same id, once expired and now
 * active, is not the same, so it counts as new; expired both times, it is. One that went from a
 * pending review to active was of use before, and stays the same.
 */
const isSameAs = (bank: LinkedAccount) => (other: LinkedAccount) =>
  other.linked_account_id === bank.linked_account_id && (isOfNoUse(bank) || !isOfNoUse(other));

/** Another service lists the same accounts, and another the same cards. */
export const banks = {
  touches: [BANKING_LINKED_ACCOUNTS_CACHE_TAG, HALDEN_FINANCIAL_DEVICES_TAG] as const,
  // A function, so that the text is looked up when it's needed and not while the module loads.
  thing: () => templateTs1('commandThingLinkedAccounts'),
};
const cards = {
  touches: [
    BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
    HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
  ] as const,
  thing: () => templateTs1('commandThingLinkedAccounts'),
};
/** The screen tells of a failure. */
const showErrorModal = false;

export const linkedAccountCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    // Entries that leave out `showErrorModal` get the default of `command`, which shows the modal.
    return {
      bankingCommandLinkPlaidAccount: command('LINK_PLAID_ACCOUNT', {
        ...banks,
        isDone: async (_, store) => {
          const linked = await findNewBank(store);
          return linked !== undefined && { reply: linked };
        },
      }),
      bankingCommandVerifyPlaidSameDayDeposit: command('VERIFY_PLAID_SAME_DAY_DEPOSIT', {
        ...banks,
        // An account that is no longer listed, or has any status but active, gives false. The
        // account found serves as the reply because it carries the `status` that the command
        // returns.
        isDone: async ({ linked_account_id }, store) => {
          const account = (await readBanks(store)).find(
            (one) => one.linked_account_id === linked_account_id,
          );
          return account?.status === LinkedAccountStatus.Active && { reply: account };
        },
      }),
      bankingCommandUnlinkLinkedAccount: command('UNLINK_LINKED_ACCOUNT', {
        ...banks,
        // What moved money to or from the account again and again ends with it.
        touches: [...banks.touches, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
        showErrorModal,
        // Holds for an account that has left the list as well as for one still listed as unlinked,
        // and so for an empty list too.
        isDone: async ({ linked_account_id }, store) =>
          (await readBanks(store)).every(
            (one) =>
              one.linked_account_id !== linked_account_id ||
              one.status === LinkedAccountStatus.Unlinked,
          ),
      }),
      bankingCommandRemoveWalletDevice: command('REMOVE_WALLET_DEVICE', {
        ...cards,
        showErrorModal,
        isDone: async ({ device_id }, store) => {
          const { getBankingWalletDevicesSources } = bankingWalletDevicesApi.endpoints;
          const held = await readNow(store, getBankingWalletDevicesSources, {
            userId: selectUserId(store.getState()),
            oneTimeUse: 'false',
          });
          // As with banks, a card that isn't listed any more counts as removed.
          return held.every(
            (one) => one.device_id !== device_id || one.device_status.status === 'REMOVED',
          );
        },
      }),
      /** With the code that the bank has texted for a new card. */
      verifyBankingWalletDevice: build.mutation<{ device_id: string }, WalletDeviceVerification>({
        // Goes to the device's own path instead of the command path, so it can't be built with
        // `command` and sets the same rules beside the request itself.
        query: (body) => ({
          url: `${deviceOf(body.device_id)}/verification`,
          method: 'POST',
          body,
          ...cards,
          async isDone(store) {
            const { getBankingWalletDevice } = bankingWalletDevicesApi.endpoints;
            const device = await readNow(store, getBankingWalletDevice, {
              deviceId: body.device_id,
            });
            return device.device_status.status === 'AVAILABLE' && { reply: device };
          },
        }),
        extraOptions: { showErrorModal },
      }),
      resendBankingWalletDeviceCode: build.mutation<void, { device_id: string }>({
        // Has neither `touches` nor `isDone`: no record read here shows whether a code was sent.
        query: ({ device_id }) => ({
          url: `${deviceOf(device_id)}/verification/code`,
          method: 'POST',
        }),
        extraOptions: { showErrorModal },
      }),
      bankingCommandMakeLinkedAccountBalanceInquiry: command(
        'MAKE_LINKED_ACCOUNT_BALANCE_INQUIRY',
        { showErrorModal },
      ),
      bankingCommandCreatePinwheelAccessToken: command('CREATE_PINWHEEL_ACCESS_TOKEN', {
        showErrorModal,
      }),
      bankingCommandCreateAtomicAccessToken: command('CREATE_ATOMIC_ACCESS_TOKEN'),
      bankingCommandCardSwitchingCreateEditSession: command('CARD_SWITCHING_CREATE_EDIT_SESSION', {
        showErrorModal,
      }),
    };
  },
});

/**
 * Unlinking has no hook among these; it is reached through `linkedAccountCommands.endpoints`.
 */
export const {
  useBankingCommandLinkPlaidAccountMutation,
  useBankingCommandVerifyPlaidSameDayDepositMutation,
  useBankingCommandRemoveWalletDeviceMutation,
  useVerifyBankingWalletDeviceMutation,
  useResendBankingWalletDeviceCodeMutation,
  useBankingCommandMakeLinkedAccountBalanceInquiryMutation,
  useBankingCommandCreatePinwheelAccessTokenMutation,
  useBankingCommandCreateAtomicAccessTokenMutation,
  useBankingCommandCardSwitchingCreateEditSessionMutation,
} = linkedAccountCommands;
