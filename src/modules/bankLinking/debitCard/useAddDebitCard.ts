import { useState } from 'react';
import { explainCardFailure } from '@/core/cardData/sendThroughVault';
import { useVgsSubmitData } from '@/core/cardData/VGSProvider';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import type { VerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetBankingWalletDeviceQuery } from '@/domain/banking/bankingWalletDevicesApi';
import { useAddDebitCardMutation } from '@/domain/banking/commands/typedCardCommands';
import type { WalletDevice } from '@/domain/banking/endpoints';
import '@/domain/banking/commands/strings';
import type { DebitCardFlow } from './routes';
import { useLeaveDebitCardFlow } from './useLeaveDebitCardFlow';

const logger = new EnhancedLogger({ namespace: 'Add Debit Card', teamTag: 'MONEY' });

/** Sends the card that was typed through the vault, and waits until money can move with it. */
export function useAddDebitCard(
  flow: DebitCardFlow,
  /** The vault's form was loaded there. */
  { sendsCardOfScreenBefore = false } = {},
) {
  const dispatch = useAppDispatch();
  const { submit } = useVgsSubmitData({ service: 'ZARROW', autoInit: !sendsCardOfScreenBefore });
  const [addCard] = useAddDebitCardMutation();
  const waitForCard = useWaitForCard();
  const { finish, giveUp } = useLeaveDebitCardFlow(flow);
  const [isAdding, setIsAdding] = useState(false);
  const [idToVerify, setIdToVerify] = useState<string>();
  const runOneAtATime = useOneAtATime();

  async function send(address?: VerifiedUSPSAddress) {
    const session = await getSession();
    if (!session) return;
    const { data: deviceId, error } = await addCard({
      submit: () =>
        submit(VGSEndpointPaths.BANKING, session.token.accessToken, {
          command_name: 'ADD_WALLET_DEVICE',
          type: 'DEBIT',
          role: flow.role ?? 'BOTH',
          one_time_use: false,
          info: { verifier: 'CHECKOUT' },
          address,
        }),
    });
    if (!deviceId) {
      const thing = templateTs1('commandThingLinkedAccounts');
      const buttonText = templateTs1('close');
      dispatch(
        showErrorModal({ ...explainCardFailure(error, thing), buttonText, product: 'Cash' }),
      );
      return;
    }
    const card = await waitForCard(deviceId);
    switch (card?.device_status.status) {
      case 'AVAILABLE':
        return finish(card.device_id);
      case 'UNAVAILABLE':
        return setIdToVerify(card.device_id);
      case 'REMOVED':
        return giveUp('debitCardNotAdded');
      default:
        return giveUp('debitCardLate');
    }
  }

  async function add(address?: VerifiedUSPSAddress) {
    setIsAdding(true);
    try {
      await send(address);
    } catch (error) {
      // The customer has left.
      if (error instanceof PollingError) return;
      logger.error('There was an error while adding the debit card', { error });
      dispatch(showErrorModal({ product: 'Cash' }));
    } finally {
      setIsAdding(false);
    }
  }

  return {
    add: (address?: VerifiedUSPSAddress) => runOneAtATime(() => add(address)),
    isAdding,
    /** There while the bank wants a code for the card. */
    stepUp: idToVerify ? { deviceId: idToVerify, onVerified: finish, onGiveUp: giveUp } : undefined,
  };
}

/** Gives a function that resolves with the card once it is settled, or with nothing if it takes too long. */
function useWaitForCard() {
  const [wait] = usePromisifiedPolling({
    query: useGetBankingWalletDeviceQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: 15,
    // The bank may not know the card yet.
    continuePollingIfError: true,
  });
  return (deviceId: string): Promise<WalletDevice | undefined> =>
    wait({ deviceId }, ({ device_status }) => device_status.status !== 'UPDATING').catch(
      (error) => {
        if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION')
          return undefined;
        throw error;
      },
    );
}
