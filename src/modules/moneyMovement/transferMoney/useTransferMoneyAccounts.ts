import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { filterUnsupportedDebitCard } from '@/domain/transfers/accounts/debitCardRules';
import { selectInitialTransferMoneySourcePocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { isOutboundTransfer } from '@/domain/transfers/accounts/transferTypes';
import type { TransferParams } from '../navigation/routes';
import { useOfferedAccounts } from '../transfer/useOfferedAccounts';
import { useTransferPermissions } from '../transfer/useTransferPermissions';

/** Whether the money stays in the customer's pockets, or goes to a bank or a card. */
export const SEGMENTS = ['internal', 'external'] as const;
export type Segment = (typeof SEGMENTS)[number];

/** Where the money comes from and goes to. Only what the sheet shows as chosen is a destination. */
export function useTransferMoneyAccounts(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const [fromId, setFromId] = useState(params.fromAccountId);
  const [toId, setToId] = useState(params.toAccountId);
  const [chosenSegment, setSegment] = useState<Segment>();
  const fromAccount = useAppSelector(
    selectInitialTransferMoneySourcePocket({ userId, pocketId: fromId }),
  );
  const asked = useAppSelector(
    selectTransferAccountById({ userId, accountId: toId, pocketIds: params.toAccountId }),
  );
  const offered = useOfferedAccounts('to', { from: fromAccount });
  const permissions = useTransferPermissions();

  const offersBanks = params.enableExternalLinkedAccountRow ?? true;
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

  return {
    fromAccount,
    toAccount: isToAccountFixed
      ? asked
      : destinations.find(
          (account) => account.id === toId && filterUnsupportedDebitCard({ account }),
        ),
    setFromAccount: ({ id }: { id: string }) => setFromId(id),
    setToAccount: ({ id }: { id: string }) => setToId(id),
    isToAccountFixed,
    offersBanks,
    segment,
    setSegment,
    isSegmentOpen: isOpen[segment],
  };
}
