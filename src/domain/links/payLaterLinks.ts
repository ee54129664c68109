/*
 * Leads links about pay-later loans, loan pockets and the in-app prequalification to their
 * screens. handlePayLaterLink defers links until the loans are there, except those to the purchase
 * power, and then hands them to routeDeepLinkForPayLater, which tells them apart by parts of the
 * path and looks up the loan. For a loan, its state and the words in the path together choose the
 * screen. Undefined means that nothing opens, be it because the link was deferred or because it
 * fits no loan or pattern.
 */
import { withoutQuery } from '@/core/links/linkPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { LoanPauseReason, LoanPayableState, type PayLaterLoan } from '@/domain/payLater/endpoints';
import { findLoanByPartnerLoanId } from '@/domain/payLater/payLaterRules';
import { type LinkState, leadTo } from './LinkState';
import {
  PAY_LATER_BARCODE_DEEP_LINK_REGEX,
  PAY_LATER_DEEP_LINK_REGEX,
  PAY_LATER_PURCHASE_POWER_DEEP_LINK_REGEX,
  POS_LOAN_POCKET_DETAILS_PAYMENT_DEEP_LINK_REGEX,
} from './linkPatterns';

const logger = baseLogger.extend('LINKING');

const { DebtCollection, Delinquent, Hidden, Normal, Paused, Pending, Settled } = LoanPayableState;
const REPAYABLE: LoanPayableState[] = [Normal, DebtCollection, Delinquent];
/**
 * Pending counts here but not above: a pending loan can open ManageLoan, yet make_payment=true
 * doesn't bring up its repayment sheet.
 */
const MANAGEABLE: LoanPayableState[] = [...REPAYABLE, Pending];

type PayLaterLink = {
  path: string;
  /**
   * Gets the path with its query, since make_payment is read from there when the link is routed.
   */
  deferLink: (link: string) => void;
  isPayLaterLoansReady: boolean;
  userData: { allPayLaterLoans?: PayLaterLoan[] };
};

/** Waits for the loans, unless the link is about none of them. */
export function handlePayLaterLink(link: PayLaterLink): LinkState | undefined {
  const { path, deferLink, isPayLaterLoansReady, userData } = link;
  // Comes before the wait, as this screen needs no loan.
  if (path.includes('link/pay-later/purchase-power')) {
    return routeDeepLinkForPayLaterPurchasePower(path);
  }
  if (isPayLaterLoansReady) return routeDeepLinkForPayLater(path, userData.allPayLaterLoans);
  logger.info('Deferring pay-later link');
  deferLink(path);
  return undefined;
}

export function routeDeepLinkForPayLater(
  path: string,
  loans?: PayLaterLoan[],
): LinkState | undefined {
  // The fixed paths are settled first, so barcode or purchase-power can't be looked up as a
  // partner's loan id below.
  if (path.includes('link/landing/home/pay-later')) {
    return leadTo('Landing', { screen: 'HomeTab', params: { screen: 'PayLaterScreen' } });
  }
  if (path.includes('link/pay-later/barcode')) return routeDeepLinkForPayLaterBarcode(path);
  if (path.includes('link/pay-later/purchase-power')) {
    return routeDeepLinkForPayLaterPurchasePower(path);
  }
  // If the group holds ab%20c/manage?x=1, the id is "ab c". No match, an empty segment and a
  // broken escape all give a falsy id, which skips the lookup.
  const partnerLoanId = firstSegment(PAY_LATER_DEEP_LINK_REGEX.exec(path)?.[1]);
  const loan = partnerLoanId && findLoanByPartnerLoanId(partnerLoanId, loans);
  return loan ? screenOfLoan(loan, path) : undefined;
}

/**
 * The first check that fits wins. Hidden stops everything, and a pause for Other comes ahead of
 * paying and managing. A Normal loan whose path has both make_payment=true and manage opens the
 * repayment sheet, not ManageLoan. Settled is in neither list, so it passes both checks and gets
 * its own screen. What is left, such as a loan paused for another reason, opens the details
 * without the sheet.
 */
function screenOfLoan(loan: PayLaterLoan, path: string): LinkState | undefined {
  const { loan_id: loanId, state, pause_reason } = loan;
  const asksForPayment = path.includes('make_payment=true');
  if (state === Hidden) return undefined;
  if (state === Paused && pause_reason === LoanPauseReason.Other) {
    return leadTo('PayLater', { screen: 'PausedPayment', params: { loanId } });
  }
  if (asksForPayment && REPAYABLE.includes(state)) {
    return leadTo('PayLater', {
      screen: 'InProgressLoanDetails',
      params: { triggerRepaymentSheet: true, loanId },
    });
  }
  if (path.includes('manage') && MANAGEABLE.includes(state)) {
    return leadTo('PayLater', { screen: 'ManageLoan', params: { loanId } });
  }
  if (state === Settled)
    return leadTo('PayLater', { screen: 'CompletedLoanDetails', params: { loanId } });
  return leadTo('PayLater', {
    screen: 'InProgressLoanDetails',
    params: { triggerRepaymentSheet: false, loanId },
  });
}

export function routeDeepLinkForPayLaterBarcode(path: string): LinkState | undefined {
  // This id goes to the screen as loanId without a lookup among the loans.
  const loanId = firstSegment(PAY_LATER_BARCODE_DEEP_LINK_REGEX.exec(path)?.[1]);
  return loanId
    ? leadTo('PayLater', { screen: 'PosLoanInStoreBarcodeScreen', params: { loanId } })
    : undefined;
}

export const routeDeepLinkForPayLaterPurchasePower = (path: string): LinkState | undefined =>
  PAY_LATER_PURCHASE_POWER_DEEP_LINK_REGEX.test(path)
    ? leadTo('PayLater', { screen: 'PayLaterPurchasePower' })
    : undefined;

export function routeDeepLinkForPosLoanDetails(path: string): LinkState | undefined {
  const match = POS_LOAN_POCKET_DETAILS_PAYMENT_DEEP_LINK_REGEX.exec(path);
  if (!match) return undefined;
  // The first entry, the full match, is skipped. The trigger is the matched text, not a boolean as
  // in screenOfLoan, and without it the key is left out of the params altogether.
  const [, pocketId = '', triggerRepaymentSheet] = match;
  return leadTo('LoanDetail', {
    screen: 'LoanDetails',
    params: triggerRepaymentSheet ? { pocketId, triggerRepaymentSheet } : { pocketId },
  });
}

export const routeDeepLinkForInAppPrequal = (path: string): LinkState | undefined =>
  withoutQuery(path) === 'link/pos-loan/in-app-prequal/discover'
    ? leadTo('InAppOnboarding', {
        screen: 'OnboardingPosLoanStack',
        params: { screen: 'PosLoanPrequalDiscoverScreen' },
      })
    : undefined;

function firstSegment(rest = ''): string | undefined {
  // Splitting comes before decoding, so a %2F inside an id stays part of it instead of cutting it
  // short.
  const [segment = ''] = rest.split(/[/?]/);
  // decodeURIComponent throws on a malformed escape such as a lone percent sign. The link then
  // counts as one without an id, and routing goes on.
  try {
    return decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}
