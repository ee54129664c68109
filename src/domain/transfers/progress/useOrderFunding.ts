import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { CardFunding } from '@/domain/banking/commands/bankingCommands';
import { selectVantuDebitPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectFeatureRiskSDKFlowEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import { publishRiskData } from '@/platform/checkoutRisk';
import { createUuid } from '@/platform/createUuid';
import { PocketTransferAccount, type TransferAccount } from '../accounts/TransferAccount';
import {
  createPaymentDesk,
  RefusedPaymentError,
  RepeatedTransferError,
} from '../execution/createPaymentDesk';
import { type Transfer, transferNameOf } from '../execution/Transfer';
import { isDebitAFTPartialAuthError } from '../execution/transferErrors';
import { isAwaitingBank, toPayment } from '../execution/transferPayment';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '../recurringTransfers';
import { explainCardCheck, useCardCheck } from './useCardCheck';
import { usePartialDebit } from './usePartialDebit';

const LOGS = {
  CRYPTOCURRENCY: {
    logger: new EnhancedLogger({ namespace: 'Crypto AFT funding', teamTag: 'CRYPTO' }),
    failure: 'Error funding crypto order',
  },
  INVEST: {
    logger: new EnhancedLogger({ namespace: 'Invest AFT funding', teamTag: 'INVEST' }),
    failure: 'Error funding invest order',
  },
};

type Context = NonNullable<CardFunding['context']>;

/** The customer may have confirmed it to the card's bank, and the money may still come. */
class OpenCardCheckError extends RefusedPaymentError {}

/**
 * Brings the money for an order from a debit card into the checking pocket: once for each visit to its review,
 * however often the order itself is tried.
 */
export function useOrderFunding(context: Context) {
  const store = useAppStore();
  const [desk] = useState(() => createPaymentDesk(store));
  const [idempotencyKey] = useState(createUuid);
  const confirmWithBank = useCardCheck();
  const { part, keep, forget, capture, release } = usePartialDebit();
  const riskData = useRef<Promise<string | undefined>>(undefined);
  /** In the pocket already, for an order that is yet to be placed. */
  const funded = useRef<{ transfer: Transfer; fundingId?: string }>(undefined);
  /** Tries once more what may have been paid, while nobody knows. */
  const payInDoubt = useRef<() => Promise<string | undefined>>(undefined);
  const { logger, failure } = LOGS[context];

  // What a card's bank has set aside for an order that isn't placed goes back.
  const giveBack = useEffectEvent(() => {
    if (part) release(part);
  });
  useEffect(() => () => giveBack(), []);

  /** The same for all tries: under one key, the back end takes one request. */
  function readRiskData() {
    if (!selectFeatureRiskSDKFlowEnabled(store.getState())) return undefined;
    riskData.current ??= publishRiskData().then(
      (id) => {
        logger.info('Checkout Risk SDK is successful and device session id is obtained');
        return id;
      },
      (error) => {
        logger.error('Unable to get device session id from Risk Sdk', { error });
        return undefined;
      },
    );
    return riskData.current;
  }

  /** Until it is known how that ended, nothing else is paid for the order, whatever it costs by then. */
  async function payOnce(pay: () => Promise<string | undefined>): Promise<string | undefined> {
    try {
      const fundingId = await pay();
      payInDoubt.current = undefined;
      return fundingId;
    } catch (error) {
      const isInDoubt = isReplyLost(error) || error instanceof OpenCardCheckError;
      // One that couldn't be sent says nothing of what was sent before.
      if (!isNotSent(error)) payInDoubt.current = isInDoubt ? pay : undefined;
      throw error;
    }
  }

  async function pull(transfer: Transfer): Promise<string | undefined> {
    try {
      const fundingId = await charge(transfer);
      funded.current = { transfer, fundingId };
      return fundingId;
    } catch (error) {
      if (isDebitAFTPartialAuthError(error)) {
        const { amount, debit_card_funding_id: debitCardFundingId } = error.data;
        keep({ amount, debitCardFundingId, whole: transfer });
      }
      // An earlier visit has brought the money. Once the customer has heard so, the order is paid with it.
      if (error instanceof RepeatedTransferError && error.isMade) funded.current = { transfer };
      throw error;
    }
  }

  async function charge(transfer: Transfer): Promise<string | undefined> {
    const { reply } = await desk.pay(toPayment(store.dispatch, transfer));
    const id = readMember(reply, 'debit_card_funding_id');
    const fundingId = typeof id === 'string' ? id : undefined;
    const url = readMember(reply, 'redirect_url');
    if (!isAwaitingBank(reply) || typeof url !== 'string' || !url) return fundingId;
    const ending = await confirmWithBank(transfer, url);
    if (ending === 'added') return fundingId;
    if (ending !== 'notMade') throw new OpenCardCheckError(explainCardCheck(ending));
    await desk.settle(transferNameOf(transfer), { isMade: false });
    throw new RefusedPaymentError(explainCardCheck(ending));
  }

  async function takePart(allowed: NonNullable<typeof part>) {
    try {
      await capture(allowed);
    } catch (error) {
      // Whatever else became of it, it can't be given back anymore.
      if (!isNotSent(error)) forget();
      throw error;
    }
    forget();
    const transfer = { ...allowed.whole, amount: allowed.amount };
    funded.current = { transfer, fundingId: allowed.debitCardFundingId };
    return allowed.debitCardFundingId;
  }

  /**
   * Resolves once the money is there, with the id of the payment if it is known, or rejects with what
   * `explainTransferError` explains. Where the card's bank allows less, `part` is there afterwards.
   */
  async function fund(card: TransferAccount, amount: number): Promise<string | undefined> {
    const pocket = selectVantuDebitPocket(selectUserId(store.getState()))(store.getState());
    try {
      if (!pocket) throw new Error('Debit account not found');
      if (funded.current) return funded.current.fundingId;
      if (payInDoubt.current) return await payOnce(payInDoubt.current);
      if (part && part.amount >= amount) return await payOnce(() => takePart(part));
      if (part) release(part);
      const transfer: Transfer = {
        fromAccount: card,
        toAccount: new PocketTransferAccount(pocket),
        amount,
        recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
        idempotencyKey,
        // For shares a refusal is good for its key only, and may be gone with the next.
        variant: context === 'INVEST' ? createUuid() : undefined,
        check: 'as often as asked',
        order: { context, checkout_device_id: await readRiskData() },
      };
      return await payOnce(() => pull(transfer));
    } catch (error) {
      logger.error(failure, {
        error,
        meta: {
          from_account: { id: card.id, is_pocket: card.isPocketAccount },
          to_account: { id: pocket?.pocket_id, is_pocket: true },
          transfer_amount: amount,
        },
      });
      throw error;
    }
  }

  return {
    fund,
    /** What the card's bank allows of the amount, until it is taken with the next `fund`. */
    part,
    giveBack: () => part && release(part),
    /** Names to the back end what the card has paid, where that is known. */
    getFundingId: () => funded.current?.fundingId,
    /** What the card has paid without an order to show for it, in dollars. */
    getFunded: () => funded.current?.transfer.amount,
    /** For whoever has told the customer what became of the money. */
    async settle() {
      if (!funded.current) return;
      await desk.settle(transferNameOf(funded.current.transfer), { isMade: true });
    },
  };
}
