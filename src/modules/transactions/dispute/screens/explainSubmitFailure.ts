/*
 * Chooses the title and text of the error modal for a submit that gave no result to show.
 */
import type { ErrorModalPayload } from '@/core/app/AppState';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type SubmitFailure, stageAfterError } from '../form/submitFailures';
import '../strings';

const modal = (title: string, text: string): ErrorModalPayload => ({
  headerText: templateTs1(title),
  subheaderText: templateTs1(text, { phone: config.CUSTOMER_SUPPORT_PHONE }),
});

/** Nothing while nobody knows whether it failed at all; the form itself says so. */
export function explainSubmitFailure(failure: SubmitFailure): ErrorModalPayload | undefined {
  // A string means that a reply came but held nothing to show, so the text mustn't say that
  // sending failed.
  if (typeof failure === 'string') {
    return modal('disputeIntakeFormNoResultTitle', 'disputeIntakeFormNoResultText');
  }
  const stage = stageAfterError(failure.error);
  if (stage === 'unconfirmed') return undefined;
  // An error can still mean 'sent', for instance when the key turns out to have been used for
  // other answers.
  return stage === 'sent'
    ? modal('disputeIntakeFormAlreadySentTitle', 'disputeIntakeFormAlreadySentText')
    : modal('disputeIntakeFormNotSentTitle', 'disputeIntakeFormNotSentText');
}
