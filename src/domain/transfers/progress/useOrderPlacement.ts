import { useIsFocused } from '@react-navigation/native';
import { isReplyLost } from '@/core/api/lostReply';
import { toCurrencyFormat } from '@/core/format/currency';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '../accounts/TransferAccount';
import {
  EarlierTryError,
  type Payment,
  RefusedPaymentError,
  RepeatedTransferError,
} from '../execution/createPaymentDesk';
import { isSale } from '../execution/describeDoubt';
import { explainTransferError } from '../execution/explainTransferError';
import { isDebitAFTPartialAuthError } from '../execution/transferErrors';
import { usePaymentStages } from '../execution/usePaymentStages';
import { useOrderFunding } from './useOrderFunding';
import './strings';

type Order<Reply, Result> = {
  /** Pays first, where the customer buys with a debit card. */
  card?: TransferAccount;
  /** What it pays, in dollars. */
  amount: number;
  toPayment: () => Payment<Reply>;
  /**
   * What belongs to an order that is placed. Without a reply only the books tell that it is. Fails only with a
   * `RefusedPaymentError`, where the order was refused after all.
   */
  follow: (reply?: Reply) => Promise<Result>;
};

interface Options<Result> {
  product: 'Crypto' | 'Invest';
  logger: EnhancedLogger;
  onPlaced: (result: Result) => void;
  /** Without words where the card's bank allows a part, which the customer is asked about. */
  onFailed: (words: ErrorModalPayload | undefined, failure: { mayBeMade: boolean }) => void;
  /** Why the product refuses orders: the keys of texts by the type of the refusal. */
  refusals?: Record<string, string>;
  /** Says above these that nothing was sold. */
  saleRefusalHeader: string;
}

/** Nobody knows, or another tab is at it. */
const mayBeMade = (error: unknown) =>
  isReplyLost(error) || (error instanceof RepeatedTransferError && !error.isMade);

/** The customer must hear of an order first: of this one, or of an earlier one. */
const mayHaveOrder = (error: unknown) =>
  isReplyLost(error) || error instanceof RepeatedTransferError || error instanceof EarlierTryError;

/** Buys or sells coins or shares: once, whatever becomes of the connection, and says how it ended. */
export function useOrderPlacement<Result>(options: Options<Result>) {
  const { product, logger } = options;
  const funding = useOrderFunding(product === 'Crypto' ? 'CRYPTOCURRENCY' : 'INVEST');
  // The card's bank may have something to ask on a page of its own.
  const isFocused = useIsFocused();
  const { desk, run, isBusy } = usePaymentStages<{ result: Result; name: string }>({
    name: 'orderName',
    hidesLoader: !isFocused,
    onMade({ result, name }) {
      options.onPlaced(result);
      // Whoever closed the app before this hears of the order when they come back.
      void desk.settle(name, { isMade: true });
    },
  });

  /** Of a card that has paid for nothing, the customer must hear where the money is. */
  function explain(
    error: unknown,
    { payment, isCardPaying }: { payment?: Payment; isCardPaying: boolean },
  ): ErrorModalPayload | undefined {
    if (isDebitAFTPartialAuthError(error)) return undefined;
    const paid = funding.getFunded();
    const amount = paid === undefined ? undefined : toCurrencyFormat(paid);
    if (amount !== undefined && (isCardPaying || !mayHaveOrder(error))) {
      return {
        headerText: templateTs1('orderCardPaidHeader'),
        subheaderText: templateTs1('orderCardPaidText', { amount }),
        product,
      };
    }
    const isSell = payment !== undefined && isSale(payment.trail);
    const order = { name: isSell ? 'saleName' : 'orderName', place: 'ordersPlace' } as const;
    const words = explainTransferError(error, {
      // Before there is an order, only the card's money can have moved.
      ...(isCardPaying ? { name: 'paymentName' } : order),
      product,
      refusalHeader: isSell ? options.saleRefusalHeader : undefined,
      refusals: {
        DEBIT_FUNDING_ISSUER_DECLINE: 'debitAFTTransferErrorSubHeader',
        ...options.refusals,
      },
    });
    if (amount === undefined || !isReplyLost(error)) return words;
    // Whoever asks for the order anew, on another visit, would otherwise pay by card a second time unawares.
    const where = templateTs1('orderInDoubtCardPaidText', { amount });
    return { ...words, subheaderText: `${words.subheaderText} ${where}` };
  }

  function place<Reply>({ card, amount, toPayment, follow }: Order<Reply, Result>) {
    let payment: Payment<Reply> | undefined;
    let isCardPaying = false;
    async function payByCard(by: TransferAccount) {
      isCardPaying = true;
      await funding.fund(by, amount);
      isCardPaying = false;
    }
    return run(
      async (onReplyLost) => {
        payment = toPayment();
        // The check charges the card. It is asked once, and not for an order that may have been placed before.
        const check = card ? () => payByCard(card) : payment.check;
        const { reply } = await desk.pay({ ...payment, check }, onReplyLost);
        // The money has its order. Whoever closes the app now pays for the next one by card again.
        await funding.settle();
        return { result: await follow(reply), name: payment.name };
      },
      async (error) => {
        logger.error(`Error placing ${product.toLowerCase()} order`, { error });
        options.onFailed(explain(error, { payment, isCardPaying }), {
          mayBeMade: !isCardPaying && mayBeMade(error),
        });
        // One that was taken in at first must not look as if it were still on its way.
        if (payment && error instanceof RefusedPaymentError) {
          await desk.settle(payment.name, { isMade: false });
        }
        // Whatever became of the order, the card has paid: the next that it is to pay for is another one.
        await funding.settle();
      },
    );
  }
  return { place, isBusy, funding };
}
