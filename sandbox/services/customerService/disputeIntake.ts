import type {
  DisputeIntakeSubmitResult,
  DisputeQuestionnaireReply,
  SubmitDisputeIntakeBody,
  SubmittedAnswer,
} from '@/domain/disputes/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { command } from '../../framework/service.ts';
import {
  disputableEntriesOf,
  openDispute,
  processorTokenOf,
} from '../banking/disputes/disputes.ts';
import type { Entry } from '../banking/ledger/ledger.ts';
import { requirePocket } from '../banking/pockets/pockets.ts';
import { documentsUrlOf } from './documentsPage.ts';
import { DECIDING, QUESTIONNAIRE, requireAnswers } from './questionnaire.ts';

const FIRST_CLAIM_NUMBER = 48_201;

const claimsOf = perCustomer(() => new Map<string, { isSubmitted: boolean }>());

/** The rows that were picked, each once and as the ledger has it. */
function requireEntries(customer: Customer, pocketId: string, answers: SubmittedAnswer[]): Entry[] {
  requirePocket(customer, pocketId);
  const left = new Map(disputableEntriesOf(customer, pocketId).map((row) => [row.trn_id, row]));
  const picks = answers.filter(({ transaction_id }) => transaction_id !== undefined);
  if (picks.length === 0) throw typeError(400, 'INVALID_FORM');
  return picks.map(({ transaction_id = '', marqeta_token, dispute_amount = 0 }) => {
    const entry = left.get(transaction_id);
    if (!entry) throw typeError(409, 'TRANSACTION_NOT_DISPUTABLE');
    const isSameAmount = toCents(dispute_amount) === toCents(entry.amount);
    if (marqeta_token !== processorTokenOf(entry) || !isSameAmount) {
      throw typeError(400, 'TRANSACTION_MISMATCH');
    }
    left.delete(transaction_id);
    return entry;
  });
}

export const disputeIntakeCommands = [
  command<object, DisputeQuestionnaireReply>(
    'CREATE_DISPUTE_INTAKE_QUESTIONNAIRE',
    ({ customer }) => {
      const claims = claimsOf(customer);
      const claim_id = `D-${FIRST_CLAIM_NUMBER + claims.size}`;
      claims.set(claim_id, { isSubmitted: false });
      return { questionnaire: QUESTIONNAIRE, claim_id };
    },
  ),

  command<SubmitDisputeIntakeBody, DisputeIntakeSubmitResult>(
    'SUBMIT_DISPUTE_INTAKE_QUESTIONNAIRE',
    ({ customer, body: { claim_id: claimId, pocket_id = '', form }, headers }) => {
      const claim = claimsOf(customer).get(claimId);
      if (!claim) throw notFound('CLAIM_NOT_FOUND');
      if (claim.isSubmitted) throw typeError(409, 'CLAIM_ALREADY_SUBMITTED');
      const answers = requireAnswers(form);
      const entries = requireEntries(customer, pocket_id, answers);
      const says = (option: string) => answers.some(({ id }) => id === option);
      claim.isSubmitted = true;

      if (says(DECIDING.merchantNotAsked)) {
        return {
          status: 'NOT_OPENED',
          title: 'Ask the merchant first',
          message:
            'We haven’t opened a dispute yet. Merchants often fix things within days. If this one doesn’t, come back and we’ll take it from there.',
        };
      }
      const needsDocuments = says(DECIDING.hasProof);
      const isLostLater = says(DECIDING.cardLent);
      for (const entry of entries) {
        openDispute(customer, entry, { claimId, needsDocuments, isLostLater });
      }
      if (needsDocuments) return { status: 'DOCUMENTS_NEEDED', url: documentsUrlOf(headers) };
      return {
        status: 'SUBMITTED',
        title: 'We have your dispute',
        message: 'If we need more than 10 days, we’ll credit you the amount in the meantime.',
      };
    },
  ),
];
