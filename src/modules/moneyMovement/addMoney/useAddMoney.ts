/*
 * Fits the general transfer progress to adding money by supplying the card's bank check, the offer
 * of a partial amount and the error texts. The caller passes the transfer, the rules' verdict and
 * handlers for the sheet, and gets back a confirm function, two progress flags and the state of
 * the partial-debit question.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import {
  explainTransferError,
  type PaymentWords,
} from '@/domain/transfers/execution/explainTransferError';
import type { Transfer } from '@/domain/transfers/execution/Transfer';
import {
  getDebitAFTTransferIssuerDeclineName,
  isDebitAFTTransferIssuerDeclineError,
} from '@/domain/transfers/execution/transferErrors';
import { useCardCheck } from '@/domain/transfers/progress/useCardCheck';
import { useTransferProgress } from '@/domain/transfers/progress/useTransferProgress';
import type { TransferRuleResult } from '@/domain/transfers/rules/runRules';
import './strings';

const logger = new EnhancedLogger({ namespace: 'Add Money', teamTag: 'MONEY' });

type AddMoneyOptions = {
  /** Without both accounts there is none. */
  transfer?: Transfer;
  /**
   * A refusal keeps the request from being sent, and a reason meant for display appears in the
   * error modal.
   */
  rules: TransferRuleResult;
  product: ProductName;
  /**
   * Called when the partial offer is closed, to let the customer choose again; the amount stays as
   * it was.
   */
  openSheet: () => void;
  closeSheet: () => void;
  clearAmount: () => void;
  onAdded: (transfer: Transfer, transferType: TransferType) => void;
};

/** Brings the money in, by way of the card's bank where that has something to ask or allows less. */
export function useAddMoney({ openSheet, clearAmount, onAdded, ...options }: AddMoneyOptions) {
  // openSheet and clearAmount belong to the partial offer and are moved there. The transfer,
  // rules, product and closeSheet pass through unchanged in `options`.
  const { isUnderWay, isChecking, confirm, partialDebit } = useTransferProgress({
    ...options,
    card: {
      confirmWithBank: useCardCheck(),
      holdsPress: true,
      partOffer: { openSheet, clearAmount },
    },
    onMoved: onAdded,
    refusedHeader: 'addMoneyRefusedHeader',
    explainError: explainAddMoneyError,
    logger,
  });
  return { isUnderWay, isChecking, confirm, partialDebit };
}

/** What the error modal says of money that didn't come in. */
function explainAddMoneyError(error: unknown, words?: PaymentWords): ErrorModalPayload {
  // Everything but an issuer's decline goes to the general explanation, together with the words
  // for this payment.
  if (!isDebitAFTTransferIssuerDeclineError(error)) return explainTransferError(error, words);
  const issuer = getDebitAFTTransferIssuerDeclineName(error);
  // With an issuer called “My Bank” the header reads “My Bank declined this payment”. Without a
  // name that sentence would have a hole, so the general debit texts are used.
  return issuer
    ? {
        headerText: templateTs1('debitAFTTransferIssuerDeclineErrorHeader', { issuer }),
        subheaderText: templateTs1('debitAFTTransferIssuerDeclineErrorSubHeader', { issuer }),
      }
    : {
        headerText: templateTs1('debitAFTTransferErrorHeader'),
        subheaderText: templateTs1('debitAFTTransferErrorSubHeader'),
      };
}
