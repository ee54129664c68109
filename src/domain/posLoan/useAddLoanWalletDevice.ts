import { useCardSubmission } from '@/core/cardData/useCardSubmission';
import { VGSEndpointPaths } from '@/core/cardData/vgsPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import type { PollingQueryError } from '@/core/polling/PollingError';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useAddDebitCardMutation } from '../banking/commands/typedCardCommands';
import { useWaitForWalletDevice } from '../banking/useWaitForWalletDevice';
import '../payLater/strings';

const logger = baseLogger.extend('POS Loan Onboarding');
const pollingLogger = baseLogger.extend('Pos Loan Onboarding');

function noteLate(error?: PollingQueryError) {
  if (error?.status === 404) {
    pollingLogger.error('reached max polls when trying to retrieve wallet device');
  } else pollingLogger.error('pos loan polling for wallet device failed', { error });
}

/** The bank hasn't said yet whether it takes the card. */
const LATE = { status: 'TIMEOUT_ERROR' };

type Options = {
  posLoanId: string;
  /** Gets the id of the card, which can pay now. */
  onAdded: (deviceId: string) => unknown;
};

/**
 * Adds the debit card that was typed on the screen before to the customer's own, for a loan that is applied for
 * in the app.
 */
export function useAddLoanWalletDevice({ posLoanId, onAdded }: Options) {
  const { send, isSending } = useCardSubmission({
    service: 'ZARROW',
    thing: templateTs1('loanMethodsThing'),
    product: 'Loans',
    sendsCardOfScreenBefore: true,
    onFailure(error) {
      const isAdded = error === LATE || error instanceof Error;
      logger.error(
        isAdded
          ? 'Failed to submit wallet device with unknown error'
          : 'Failed to get wallet device',
        { error, posLoanId },
      );
    },
  });
  const [addCard] = useAddDebitCardMutation();
  const waitForCard = useWaitForWalletDevice(
    { pollingInterval: 3 * ONE_SEC_IN_MS, pollingMaxIteration: 10 },
    ['AVAILABLE', 'REMOVED'],
    noteLate,
  );

  const add = (address?: ApplicationAddress) => {
    const card = {
      command_name: 'ADD_WALLET_DEVICE_FOR_POS_LOAN',
      type: 'DEBIT',
      role: 'SOURCE',
      pos_loan_id: posLoanId,
      one_time_use: false,
      address,
    };
    return send(VGSEndpointPaths.ONBOARDING, card, async (submit) => {
      const device = await waitForCard(await addCard({ submit }).unwrap());
      if (!device) throw LATE;
      // Its bank has turned it down.
      if (device.device_status.status === 'REMOVED') throw new Error('The card was removed');
      await onAdded(device.device_id);
    });
  };
  return { add, isAdding: isSending };
}
