/*
 * Turns an error from adding money into the header and subheader of the error modal. A decline by
 * the card's issuer gets words of its own, and other errors take the general transfer explanation.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { ErrorModalPayload } from '@/core/app/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import {
  getDebitAFTTransferIssuerDeclineName,
  isDebitAFTTransferIssuerDeclineError,
} from '@/domain/transfers/rules/transferErrors';
import './strings';

/** What the error modal says of money that didn't come in. */
export function explainAddMoneyError(error: unknown, product: ProductName): ErrorModalPayload {
  const issuer = getDebitAFTTransferIssuerDeclineName(error);
  if (isDebitAFTTransferIssuerDeclineError(error)) {
    // The issuer's texts have a gap for its name, so a decline without a name takes the general
    // debit texts.
    return issuer
      ? {
          headerText: templateTs1('debitAFTTransferIssuerDeclineErrorHeader', { issuer }),
          subheaderText: templateTs1('debitAFTTransferIssuerDeclineErrorSubHeader', { issuer }),
          product,
        }
      : {
          headerText: templateTs1('debitAFTTransferErrorHeader'),
          subheaderText: templateTs1('debitAFTTransferErrorSubHeader'),
          product,
        };
  }
  // Spread first, so that the caller's product wins over one in the explanation.
  return { ...explainTransferError(error), product };
}
