import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectBankingUserUsername } from '@/domain/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/domain/bankingUser/bankingUsersApi';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { runVantuToVantuSendCashTransferRules } from '@/domain/transfers/rules/vantuToVantuRules';
import type { Recipient } from '@/domain/vantuToVantu/directory/recipients';
import { useGetUserVantuToVantuSendLimitsQuery } from '@/domain/vantuToVantu/sendApi';
import { getVantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import './strings';

const anew = { refetchOnMountOrArgChange: true };

/** What the customer has typed so far, and whether it may be sent from checking. */
export function useSendForm(recipient: Recipient | undefined) {
  const userId = useAppSelector(selectUserId);
  const keypad = useKeypadAmount();
  const [note, setNote] = useState('');
  const { amount } = keypad;

  const limits = useGetUserVantuToVantuSendLimitsQuery({ userId }, anew);
  const queries = [
    limits,
    useGetBankingPocketsQuery({ userId }, anew),
    useGetBankingUsersUserIdQuery({ userId }),
  ];
  const missing = queries.filter(({ data }) => data === undefined);
  const pocket = useAppSelector(selectInitialTransferMoneySourcePocket({ userId }));
  const senderUsername = useAppSelector(selectBankingUserUsername);

  const rules = runVantuToVantuSendCashTransferRules({
    transferAccount: pocket,
    transferAmount: amount,
    senderUsername,
    recipientUsername: recipient && 'username' in recipient ? recipient.username : undefined,
    recipientPhoneNumber:
      recipient && 'phoneNumber' in recipient ? recipient.phoneNumber : undefined,
    transactionVelocityLimit: limits.data?.velocity_limit,
    transferAmountLimit: limits.data?.amount_limit,
  });

  function explainRefusal() {
    if (rules.allow || !recipient || missing.length > 0) return undefined;
    if (rules.display) return rules.reason;
    return amount > 0 ? templateTs1('sendUnavailableText') : undefined;
  }

  return {
    keypad,
    note,
    setNote,
    pocket,
    limitLeft: limits.data?.amount_limit?.remaining,
    refusal: explainRefusal(),
    /** Only what the rules allow. */
    transfer:
      rules.allow && pocket
        ? getVantuToVantuTransferParams({
            amount,
            senderPocketId: pocket.id,
            senderUserId: userId,
            recipient,
            note,
          })
        : undefined,
    hasFailed: missing.some(({ isError }) => isError),
  };
}
