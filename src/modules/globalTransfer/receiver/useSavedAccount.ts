import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type {
  GlobalTransferHistoryEntry,
  GlobalTransferShortcut,
  ReceiverName,
} from '@/domain/globalTransfer/endpoints';
import {
  lastDays,
  useGetGlobalTransactionHistoryQuery,
  useGetGlobalTransferShortcutsQuery,
} from '@/domain/globalTransfer/globalTransferApi';
import type { QuotedTransfer } from '../routes';

type KnownEntry = GlobalTransferHistoryEntry & { target_account_display_number?: string };

/** Accounts are known for so long. */
const DAYS = 365;

const isSame = (one: ReceiverName, other: ReceiverName) =>
  one.first_name === other.first_name &&
  (one.middle_name ?? '') === (other.middle_name ?? '') &&
  one.last_name === other.last_name &&
  (one.second_last_name ?? '') === (other.second_last_name ?? '');

/**
 * The account on file that the customer has picked to begin with, and no other: somebody else may have the same name.
 * They must be able to check its number, and a transfer to it that was canceled may have been mistyped.
 */
export const findSavedAccount = (
  history: KnownEntry[],
  { destination, offer, receiver }: QuotedTransfer,
  name: ReceiverName,
) =>
  history.find(
    (entry) =>
      receiver?.accountId !== undefined &&
      entry.target_account_profile_id === receiver.accountId &&
      isSame(receiver, name) &&
      entry.status !== 'CANCELED' &&
      entry.target_account_display_number !== undefined &&
      entry.destination_country_code === destination.code &&
      entry.service_option_code === offer.service_option_code &&
      entry.service_option_routing_code === offer.service_option_routing_code,
  );

/** Only the shortcut to a person tells the last digits of their account. */
function addDigits(history: GlobalTransferHistoryEntry[], shortcuts: GlobalTransferShortcut[]) {
  const people = shortcuts.filter((shortcut) => shortcut.type === 'RECENT_RECIPIENT');
  return history.map((entry): KnownEntry => {
    const owner = people.find(
      (person) => person.target_account_profile_id === entry.target_account_profile_id,
    );
    return { ...entry, target_account_display_number: owner?.target_account_display_number };
  });
}

/** Looks it up for a name as it is typed. Where the history can't be had, the account is asked for again. */
export function useSavedAccount(transfer: QuotedTransfer) {
  const userId = useAppSelector(selectUserId);
  const { data, isFetching } = useGetGlobalTransactionHistoryQuery(lastDays(userId, DAYS), {
    skip: !transfer.receiver,
  });
  const shortcuts = useGetGlobalTransferShortcutsQuery({ userId }, { skip: !transfer.receiver });
  return {
    /** What an earlier transfer has left may be about to come. */
    isLookingUp: isFetching || shortcuts.isLoading,
    findAccount: (name: ReceiverName) =>
      findSavedAccount(
        addDigits(data?.consumer_transaction_history ?? [], shortcuts.data?.shortcuts ?? []),
        transfer,
        name,
      ),
  };
}
