/*
 * Sends a typed card, waits for a decision on it and acts on the outcome. commandFor picks the
 * path and the command from the flow, useCardSubmission does the sending, and the wait polls the
 * new device's status. A card that is ready, removed or late leaves through useLeaveDebitCardFlow.
 * One that needs a code sets idToVerify instead, and the step-up made from it later calls the same
 * finish and giveUp.
 */
import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useCardSubmission } from '@/core/cardData/useCardSubmission';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import type { VerifiedUSPSAddress } from '@/core/forms/address/addressShapes';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useAddDebitCardMutation } from '@/domain/banking/commands/typedCardCommands';
import { useWaitForWalletDevice } from '@/domain/banking/useWaitForWalletDevice';
import '@/domain/banking/commands/strings';
import type { DebitCardFlow } from './routes';
import { useLeaveDebitCardFlow } from './useLeaveDebitCardFlow';

const logger = new EnhancedLogger({ namespace: 'Add Debit Card', teamTag: 'MONEY' });

/** Who orders coins or shares with the card is checked for that, too. */
const CONTEXTS: Partial<Record<ProductName, string>> = {
  Invest: 'INVEST',
  Crypto: 'CRYPTOCURRENCY',
};

/** A card that is to pay a credit builder joins its application, every other one the customer's own. */
const commandFor = ({ applicationId, role = 'BOTH', product }: DebitCardFlow) =>
  applicationId
    ? { path: VGSEndpointPaths.ONBOARDING, command: { command_name: 'CB_ADD_WALLET_DEVICE' } }
    : {
        path: VGSEndpointPaths.BANKING,
        command: {
          command_name: 'ADD_WALLET_DEVICE',
          type: 'DEBIT',
          role,
          one_time_use: false,
          context: product && CONTEXTS[product],
        },
      };

/** Sends the card that was typed through the vault, and waits until money can move with it. */
export function useAddDebitCard(flow: DebitCardFlow, { sendsCardOfScreenBefore = false } = {}) {
  const { send, isSending } = useCardSubmission({
    service: 'ZARROW',
    thing: templateTs1('commandThingLinkedAccounts'),
    product: 'Cash',
    sendsCardOfScreenBefore,
    onFailure: (error) => logger.error('There was an error while adding the debit card', { error }),
  });
  const [addCard] = useAddDebitCardMutation();
  // Polling ends at the first of these statuses or after 15 rounds one second apart, so after
  // roughly 15 seconds. A card with any other status by then counts as late.
  const waitForCard = useWaitForWalletDevice(
    { pollingInterval: ONE_SEC_IN_MS, pollingMaxIteration: 15 },
    ['AVAILABLE', 'UNAVAILABLE', 'REMOVED'],
  );
  const { finish, giveUp } = useLeaveDebitCardFlow(flow);
  // Never cleared here, because finish and giveUp both close the flow that shows the modal.
  const [idToVerify, setIdToVerify] = useState<string>();

  const add = (address?: VerifiedUSPSAddress) => {
    // Product 'Invest' without an applicationId or role gives the banking path, role 'BOTH' and
    // context 'INVEST'; 'Cash' leaves the context undefined. With an applicationId it is the
    // onboarding path, whatever the product.
    const { path, command } = commandFor(flow);
    const card = { ...command, info: { verifier: 'CHECKOUT' }, address };
    return send(path, card, async (submit) => {
      // unwrap throws when the request fails, so the switch is skipped and the failure is left to
      // send.
      const device = await waitForCard(await addCard({ submit }).unwrap());
      switch (device?.device_status.status) {
        case 'AVAILABLE':
          return finish(device.device_id);
        // Not a failure: the card exists but waits for its code, so the flow stays open and the
        // modal takes over.
        case 'UNAVAILABLE':
          return setIdToVerify(device.device_id);
        case 'REMOVED':
          return giveUp('debitCardNotAdded');
        // Reached as well when the wait yields no device, thanks to the optional chaining above.
        // The card may still turn up later, so the notice says late and not refused.
        default:
          return giveUp('debitCardLate');
      }
    });
  };
  return {
    add,
    isAdding: isSending,
    /** There while the bank wants a code for the card. */
    stepUp: idToVerify ? { deviceId: idToVerify, onVerified: finish, onGiveUp: giveUp } : undefined,
  };
}
