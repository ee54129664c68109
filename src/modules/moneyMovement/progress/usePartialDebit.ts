import { useRef, useState } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { transferCommands } from '@/domain/banking/commands/transferCommands';
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import { DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS } from '@/domain/transfers/execution/Transfer';
import { watchForMoney } from '@/domain/transfers/execution/traces';

export type PartialAuthorization = { amount: number; debitCardFundingId: string };

const { bankingCommandDebitCardToPocketCapturePartial: capturePartial } =
  transferCommands.endpoints;

/** The part of an amount that a card's bank allows, until it is taken or given back. */
export function usePartialDebit() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const [part, setPart] = useState<PartialAuthorization>();
  const isCapturing = useRef(false);
  const send = (debit_card_funding_id: string, capture: boolean) =>
    dispatch(capturePartial.initiate({ debit_card_funding_id, capture }, { track: false }));

  /** Resolves once the money is in the pocket, or rejects; a second call meanwhile does nothing. */
  async function capture({ amount, debitCardFundingId }: PartialAuthorization, transfer: Transfer) {
    if (isCapturing.current) return false;
    isCapturing.current = true;
    try {
      const waitForMoney = await watchForMoney(store, { ...transfer, amount });
      try {
        await send(debitCardFundingId, true).unwrap();
        await delay(DEBIT_AFT_PARTIAL_CAPTURE_DELAY_MS);
      } catch (error) {
        if (!isReplyLost(error)) throw error;
        await waitForMoney();
      }
      return true;
    } finally {
      isCapturing.current = false;
    }
  }

  /** What isn't given back frees itself after some days. */
  const release = ({ debitCardFundingId }: PartialAuthorization) => {
    void send(debitCardFundingId, false);
    setPart(undefined);
  };
  return { part, keep: setPart, forget: () => setPart(undefined), capture, release };
}
