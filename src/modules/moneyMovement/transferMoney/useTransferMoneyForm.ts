import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetUserACHTransferLimitsQuery } from '@/domain/bankingUser/bankingUsersApi';
import { filterUnsupportedDebitCard } from '@/domain/transfers/accounts/debitCardRules';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { isOutboundTransfer } from '@/domain/transfers/accounts/transferTypes';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import {
  DEFAULT_RECURRING_TRANSFER_STATE,
  isRepeated,
  startRecurrence,
} from '@/domain/transfers/recurringTransfers';
import { runTransferMoneyAmountRules } from '@/domain/transfers/rules/transferAmountRules';
import { runRecurringTransferRules } from '@/domain/transfers/rules/transferRules';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import { createUuid } from '@/platform/createUuid';
import type { TransferParams } from '../routes';
import { useChoiceFromParams } from '../useChoiceFromParams';
import './strings';

/** Whether the money stays in the customer's pockets, or goes to a bank or a card. */
export const SEGMENTS = ['internal', 'external'] as const;

export type Segment = (typeof SEGMENTS)[number];

/** What the customer has chosen so far, and whether it makes a transfer. */
export function useTransferMoneyForm(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const keypadAmount = useKeypadAmount();
  const accounts = useTransferMoneyAccounts(params);
  const { amount } = keypadAmount;
  const { fromAccount, toAccount, segment } = accounts;
  const [screenKey] = useState(() => params.idempotencyKey || createUuid());
  const [recurrence, setRecurringTransfer] = useState(() => startRecurrence(params.isRecurrent));
  const canRepeat = runRecurringTransferRules({ from: fromAccount, to: toAccount }).allow;
  const recurringTransfer = canRepeat ? recurrence : DEFAULT_RECURRING_TRANSFER_STATE;
  useActivityAhead(fromAccount);

  const { data: achLimits } = useGetUserACHTransferLimitsQuery({ userId });
  const amountRules = runTransferMoneyAmountRules({
    amount,
    fromAccount,
    isRecurrent: isRepeated(recurringTransfer),
    transferType: segment,
    userACHTransferLimit: achLimits,
  });
  const rules = useTransferRules({
    fromAccount,
    toAccount,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });
  const obstacle = findObstacle(accounts);

  return {
    ...keypadAmount,
    ...accounts,
    recurringTransfer,
    setRecurringTransfer,
    isAmountAllowed: amountRules.allow && !obstacle,
    /** Where money would help: a recurring transfer may begin without any. */
    payer: obstacle || isRepeated(recurringTransfer) ? undefined : fromAccount,
    refusal: obstacle ?? (amount > 0 ? explainRefusal(amountRules, fromAccount) : undefined),
    rules,
    transfer: fromAccount &&
      toAccount && {
        fromAccount,
        toAccount,
        amount,
        recurringTransfer,
        idempotencyKey: screenKey,
        check: 'as often as asked' as const,
      },
  };
}

/** Why no amount at all can go the chosen way. */
function findObstacle(accounts: ReturnType<typeof useTransferMoneyAccounts>): string | undefined {
  const { segment, isSegmentOpen, staysInside } = accounts;
  if (isSegmentOpen) return undefined;
  if (segment === 'internal') return templateTs1('transferMoneyInternalUnavailableText');
  return templateTs1(
    staysInside ? 'transferMoneyStaysInsideText' : 'transferMoneyExternalUnavailableText',
  );
}

/** Where the money comes from and goes to. Only what the sheet shows as chosen is a destination. */
function useTransferMoneyAccounts(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const [fromId, setFromId] = useState(params.fromAccountId);
  const [toId, setToId] = useChoiceFromParams(params.toAccountId);
  const [chosenSegment, setSegment] = useState<Segment>();
  const fromAccount = useAppSelector(
    selectInitialTransferMoneySourcePocket({ userId, pocketId: fromId, useFallback: !fromId }),
  );
  const asked = useAppSelector(
    selectTransferAccountById({ userId, accountId: toId, pocketIds: params.toAccountId }),
  );
  const offered = useOfferedAccounts('to', { from: fromAccount });
  const permissions = useTransferPermissions();

  // Some pockets pay no bank. A card may get their money all the same.
  const canPayBanks = fromAccount?.account.active_features.includes('ach_out') !== false;
  const offersBanks = (params.enableExternalLinkedAccountRow ?? true) && canPayBanks;
  const paysBanks = offersBanks && permissions.userCanTransferToLinkedAccount;
  const paysCards = !params.isRecurrent && permissions.userCanTransferToDebitAccount;
  const isOpen = {
    internal: permissions.userCanTransferBetweenPockets,
    external: paysBanks || paysCards,
  };
  const startsOutside = asked
    ? !asked.isPocketAccount
    : isOutboundTransfer(params.transferType) || !isOpen.internal;
  const segment = chosenSegment ?? (startsOutside ? 'external' : 'internal');

  const destinations =
    segment === 'internal'
      ? offered.pockets
      : [...(paysBanks ? offered.linkedAccounts : []), ...(paysCards ? offered.debitCards : [])];
  const isToAccountFixed =
    params.accountSelectOptions?.canChangeToAccount === false && asked !== undefined;

  /** Whoever came from a pocket, and takes the money from elsewhere, wants it in there. */
  const setFromAccount = ({ id }: { id: string }) => {
    const opened = params.fromAccountId;
    const isFree = !toId || toId === id;
    if (segment === 'internal' && opened && opened !== id && isFree) setToId(opened);
    setFromId(id);
  };

  return {
    fromAccount,
    toAccount: isToAccountFixed
      ? asked
      : destinations.find(
          (account) => account.id === toId && filterUnsupportedDebitCard({ account }),
        ),
    setFromAccount,
    setToAccount: ({ id }: { id: string }) => setToId(id),
    isToAccountFixed,
    offersBanks,
    segment,
    setSegment,
    isSegmentOpen: isOpen[segment],
    /** Another pocket could pay a bank. */
    staysInside: !canPayBanks && permissions.userCanTransferToLinkedAccount,
  };
}
