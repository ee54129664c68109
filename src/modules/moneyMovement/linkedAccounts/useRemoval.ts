import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { isReplyLost } from '@/core/api/lostReply';
import { useFailureDialog } from '@/core/dialogs/useFailureDialog';
import { useModal } from '@/core/hooks/useModal';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Payer } from '@/domain/autopay/describeAutopay';
import type { LinkedAccount } from '@/domain/banking/endpoints';
import { formatDeviceName } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  accountRemoval,
  cardRemoval,
  type Debts,
  deviceRemoval,
  findRemovalRefusal,
  type Removal,
  type RemovalRefusal,
} from './removals';
import './strings';
import '@/domain/banking/commands/strings';

const logger = new EnhancedLogger({ namespace: 'Linked accounts', teamTag: 'MONEY' });

/** A payment still depends on it. */
const isNeeded = (error: unknown) => [403, 409].includes(Number(readMember(error, 'status')));

/** Removes an account or a card once the customer has confirmed, unless a debt is tied to it. */
export function useRemoval(debts: Debts) {
  const dispatch = useAppDispatch();
  const owner = { dispatch, userId: useAppSelector(selectUserId) };
  const { show } = useToast();
  // Both outlast their dialogs, whose words stay while they fade.
  const [removal, setRemoval] = useState<Removal>();
  const [refusal, setRefusal] = useState<RemovalRefusal>();
  const question = useModal();
  const refusalDialog = useModal();
  const cantRemoveDialog = useFailureDialog('Cash');
  const [isRemoving, setIsRemoving] = useState(false);
  const sent = useRef<Promise<void>>(undefined);

  function promptAction(payer: Payer, wanted: Removal) {
    const reason = findRemovalRefusal(payer, debts);
    if (reason) {
      setRefusal(reason);
      refusalDialog.open();
      return;
    }
    sent.current = undefined;
    setRemoval(wanted);
    question.open();
  }

  async function remove(confirmed: Removal) {
    setIsRemoving(true);
    try {
      await confirmed.asyncRemoval();
      confirmed.optimisticUpdate();
      show({ header: confirmed.successMessage, product: 'Cash' });
    } catch (error) {
      logger.warn('A removal wasn’t confirmed', { error });
      if (isNeeded(error) && !isReplyLost(error)) {
        cantRemoveDialog.tell({
          headerText: templateTs1('financialDeviceUnlinkUnableHeader'),
          subheaderText: templateTs1('financialDeviceUnlinkUnableBodyDefault'),
        });
      } else {
        const texts = explainFailure(error, templateTs1('commandThingLinkedAccounts'));
        dispatch(showErrorModal({ ...texts, product: 'Cash' }));
      }
    }
    setIsRemoving(false);
  }

  return {
    promptAccountAction: (account: LinkedAccount) =>
      promptAction(
        {
          id: account.linked_account_id,
          name: account.account_name,
          lastFour: account.account_number_last_four,
          isCard: false,
        },
        accountRemoval(account, owner),
      ),
    promptDebitCardAction: (card: TransferAccount) =>
      promptAction(
        {
          id: card.id,
          name: card.displayName || card.name,
          lastFour: card.accountNumberLastFour,
          isCard: true,
        },
        cardRemoval(card, owner),
      ),
    promptDeviceAction: (device: FinancialDevice) =>
      promptAction(
        {
          id: device.financial_device_id,
          name: formatDeviceName(device),
          lastFour: device.account_number_last4,
          isCard: false,
        },
        deviceRemoval(device, owner),
      ),
    dialogs: {
      removal,
      question,
      isRemoving,
      /** A second press waits for the first. */
      confirm() {
        if (removal && !sent.current) sent.current = remove(removal);
        return sent.current;
      },
      refusal,
      refusalDialog,
      cantRemoveDialog,
    },
  };
}
