/*
 * Combines the keypad amount, the photos and the chosen account with the bank's session to work
 * out whether a check can be handed in. Of the account choice, only the id is kept as state; the
 * account, its key, the limit, the refusal and the check are derived again on each render, so a
 * renewed session takes effect without a reset.
 */
import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Check } from '@/domain/checkDeposit/createCheckDesk';
import type { RdcSession } from '@/domain/checkDeposit/endpoints';
import { isRDCAmountValid, runRDCTransferRules } from '@/domain/checkDeposit/rdcRules';
import { selectAllRdcAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { useCheckPhotos } from './useCheckPhotos';
import '../strings';

/** What the customer has entered of the check so far, and whether it can be deposited. */
export function useCheckForm(session: RdcSession | undefined) {
  const accounts = useAppSelector(selectAllRdcAccounts({ userId: useAppSelector(selectUserId) }));
  const keypad = useKeypadAmount();
  const { photos, setPhotos, takePhoto } = useCheckPhotos();
  const [chosenId, setChosenId] = useState<string>();

  const { account_keys: keys = [], customizable_message: message } = session?.session_info ?? {};
  // The customer's choice comes first, then the first account that the session has a key for, then
  // the first account of all. With accounts A and B and a key for B alone, B is preselected. A
  // chosen id that has left the list falls through to the next rule, and an empty list gives
  // undefined.
  const toAccount =
    accounts.find(({ id }) => id === chosenId) ??
    accounts.find(({ id }) => keys.some(({ tag }) => tag === id)) ??
    accounts[0];
  // Undefined when the session doesn't cover the account, which blocks the deposit and brings up
  // the closed account text.
  const key = keys.find(({ tag }) => tag === toAccount?.id);
  // Without a session the limit is 0, so an amount of 100 counts as too much. That is why the
  // refusal below is held back until there is a session.
  const limit = message?.message_limits?.current ?? 0;
  const { amount } = keypad;
  const { front, back } = photos;
  const { allow, limitErrorText } = runRDCTransferRules({
    transferAmount: amount,
    currentTransferLimit: limit,
    frontCheckImg: front?.image,
    backCheckImg: back?.image,
    toAccountId: key?.tag,
    errorText: message?.error_text || templateTs1('remoteCheckDepositNoLimitText'),
  });
  const closedAccountText =
    toAccount &&
    !key &&
    templateTs1('remoteCheckDepositAccountClosedText', { name: getAccountDisplayName(toAccount) });
  // Testing the key and both photos again lets TypeScript narrow them, which the separate allow
  // flag can't do.
  const check: Check | undefined =
    allow && key && front && back
      ? {
          pocketId: key.tag,
          accountIndex: key.account_number_index,
          amount,
          front: front.image,
          back: back.image,
        }
      : undefined;

  return {
    keypad,
    photos,
    setPhotos,
    takePhoto,
    accounts,
    toAccount,
    setToAccount: ({ id }: { id: string }) => setChosenId(id),
    limitsData: message?.message_limit_details,
    limitText: message?.message_text,
    /** Absent while the session isn't there to tell. */
    refusal: session && (closedAccountText || limitErrorText),
    isAmountAllowed: key !== undefined && isRDCAmountValid(amount, limit),
    /** Only once it is complete. */
    check,
  };
}
