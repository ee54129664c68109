import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type AutopaidDebts, describeAutopay, type Payer } from '@/domain/autopay/describeAutopay';
import { bankingLinkedAccountsApi as banks } from '@/domain/banking/bankingLinkedAccountsApi';
import { bankingWalletDevicesApi as cards } from '@/domain/banking/bankingWalletDevicesApi';
import { linkedAccountCommands } from '@/domain/banking/commands/linkedAccountCommands';
import type { BankingPocket, LinkedAccount } from '@/domain/banking/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { financialDevicesApi as devices } from '@/domain/financialDevices/financialDevicesApi';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { banksOf, cardsOf, devicesOf } from './useLinkedAccountLists';
import './strings';

/** What the customer is about to remove, one of the three, and how that is done. */
export type Removal = {
  accountToRemove?: LinkedAccount;
  walletDeviceToRemove?: TransferAccount;
  deviceToRemove?: FinancialDevice;
  asyncRemoval: () => Promise<unknown>;
  /** Takes it off the lists at hand, without waiting for them to be read again. */
  optimisticUpdate: () => void;
  successMessage: string;
};

type Owner = { dispatch: AppDispatch; userId: string };

const { bankingCommandUnlinkLinkedAccount: unlink, bankingCommandRemoveWalletDevice: removeCard } =
  linkedAccountCommands.endpoints;
const untracked = { track: false };

export function accountRemoval(account: LinkedAccount, { dispatch, userId }: Owner): Removal {
  const { linked_account_id } = account;
  const isOther = (other: LinkedAccount) => other.linked_account_id !== linked_account_id;
  return {
    accountToRemove: account,
    asyncRemoval: () => dispatch(unlink.initiate({ linked_account_id }, untracked)).unwrap(),
    optimisticUpdate() {
      dispatch(
        banks.util.updateQueryData('getBankingLinkedAccounts', banksOf(userId), (list) =>
          list.filter(isOther),
        ),
      );
    },
    successMessage: templateTs1('unlinkAccountSuccessToastMessage'),
  };
}

export function cardRemoval(card: TransferAccount, { dispatch, userId }: Owner): Removal {
  return {
    walletDeviceToRemove: card,
    asyncRemoval: () => dispatch(removeCard.initiate({ device_id: card.id }, untracked)).unwrap(),
    optimisticUpdate() {
      dispatch(
        cards.util.updateQueryData('getBankingWalletDevicesSources', cardsOf(userId), (list) =>
          list.filter(({ device_id }) => device_id !== card.id),
        ),
      );
    },
    successMessage: templateTs1('unlinkWalletDeviceSuccessToastMessage', {
      walletDeviceName: card.displayName,
      walletDeviceNumberLastFour: card.accountNumberLastFour,
    }).trim(),
  };
}

export function deviceRemoval(device: FinancialDevice, { dispatch, userId }: Owner): Removal {
  const { financial_device_id } = device;
  const { deleteFinancialDevice } = devices.endpoints;
  const isOther = (other: FinancialDevice) => other.financial_device_id !== financial_device_id;
  return {
    deviceToRemove: device,
    asyncRemoval: () =>
      dispatch(deleteFinancialDevice.initiate({ financial_device_id }, untracked)).unwrap(),
    optimisticUpdate() {
      dispatch(
        devices.util.updateQueryData('getFinancialDevices', devicesOf(userId), ({ data }) => ({
          data: data.filter(isOther),
        })),
      );
    },
    successMessage: templateTs1('unlinkAccountSuccessToastMessage'),
  };
}

/** What an account or card may be tied to. */
export type Debts = AutopaidDebts & { creditLine?: Pick<BankingPocket, 'linked_account_id'> };

export type RemovalRefusal = { title: string; body: string; buttonText: string };

/** Why an account or card has to stay; nothing when it may go. */
export function findRemovalRefusal(payer: Payer, debts: Debts): RemovalRefusal | undefined {
  if (debts.creditLine?.linked_account_id === payer.id) {
    return {
      title: templateTs1('unlinkAccountCreditLineUnableHeader'),
      body: templateTs1('unlinkAccountCreditLineUnableSubHeader'),
      buttonText: templateTs1('close'),
    };
  }
  const body = describeAutopay(payer, debts);
  return body
    ? { title: templateTs1('removeAccount'), body, buttonText: templateTs1('okUpperCase') }
    : undefined;
}
