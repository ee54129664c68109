import { useRef, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { transferCommands } from '@/domain/banking/commands/transferCommands';
import { createPaymentDesk } from '../execution/createPaymentDesk';
import {
  DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS,
  type Transfer,
  transferNameOf,
} from '../execution/Transfer';
import { refreshTouched } from '../execution/traces/lookForTraces';
import { trailOf } from '../execution/transferPayment';
import { getAccountName } from '../texts/accountTexts';

/** A part of a transfer, in dollars. */
export type PartialAuthorization = {
  amount: number;
  debitCardFundingId: string;
  /** What the customer wanted. */
  whole: Transfer;
};

const { bankingCommandDebitCardToPocketCapturePartial: capturePartial } =
  transferCommands.endpoints;

/** The part of an amount that a card's bank allows, until it is taken or given back. */
export function usePartialDebit() {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const [part, setPart] = useState<PartialAuthorization>();
  const isCapturing = useRef(false);
  const send = (debit_card_funding_id: string, capture: boolean) =>
    store.dispatch(capturePartial.initiate({ debit_card_funding_id, capture }, { track: false }));

  /** Resolves once the money is in the pocket, or rejects; a second call meanwhile does nothing. */
  async function capture({ amount, debitCardFundingId, whole }: PartialAuthorization) {
    if (isCapturing.current) return false;
    isCapturing.current = true;
    // In doubt, it counts as a try of the whole: that must not be sent until this is known.
    const name = transferNameOf(whole);
    const trail = trailOf({ ...whole, amount });
    try {
      await desk.pay({
        name,
        amount,
        payee: getAccountName(whole.toAccount),
        payeeId: whole.toAccount.id,
        trail,
        hasNoKey: true,
        check: whole.check,
        send: () => send(debitCardFundingId, true).unwrap(),
      });
      await desk.settle(name, { isMade: true });
      await delay(DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS);
      refreshTouched(store, trail);
      return true;
    } finally {
      isCapturing.current = false;
    }
  }

  /** What isn't given back frees itself after some days. */
  const release = ({ debitCardFundingId }: Pick<PartialAuthorization, 'debitCardFundingId'>) => {
    void send(debitCardFundingId, false);
    setPart(undefined);
  };
  return { part, keep: setPart, forget: () => setPart(undefined), capture, release };
}
