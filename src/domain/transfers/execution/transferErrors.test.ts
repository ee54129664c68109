import {
  getDebitAFTTransferIssuerDeclineName,
  getDebitOCTSmsStepUpError,
  isDebitAFTPartialAuthError,
  isDebitAFTTransferError,
  isDebitAFTTransferInsufficientFundsError,
  isDebitAFTTransferIssuerDeclineError,
  isDebitOCTSmsStepUpError,
  isDebitOCTTransferTimeoutError,
  isTransferRiskError,
} from './transferErrors';

const PREDICATES = {
  isTransferRiskError,
  isDebitOCTTransferTimeoutError,
  isDebitOCTSmsStepUpError,
  isDebitAFTTransferInsufficientFundsError,
  isDebitAFTTransferIssuerDeclineError,
  isDebitAFTTransferError,
  isDebitAFTPartialAuthError,
};
const refuse = (status: number, type: string, rest = {}) => ({ status, data: { type, ...rest } });
const sms = { verification_type: 'CUSTOMER_VERIFICATION_SMS', debit_oct_out_id: 'push' };

test.each<[unknown, keyof typeof PREDICATES | undefined]>([
  [refuse(422, 'TRANSFER_DECLINED'), 'isTransferRiskError'],
  [refuse(400, 'TRANSFER_DECLINED'), undefined],
  [refuse(408, 'DEBIT_OCT_OUT_FINXACT_HOLD_ERROR'), 'isDebitOCTTransferTimeoutError'],
  [refuse(403, 'STEP_UP_REQUIRED', sms), 'isDebitOCTSmsStepUpError'],
  [refuse(403, 'STEP_UP_REQUIRED', { ...sms, debit_oct_out_id: '' }), undefined],
  [refuse(402, 'INSUFFICIENT_FUNDS'), 'isDebitAFTTransferInsufficientFundsError'],
  [refuse(402, 'DEBIT_FUNDING_ISSUER_DECLINE'), 'isDebitAFTTransferIssuerDeclineError'],
  [refuse(402, 'CHECKOUT_NETWORK_DECLINE'), 'isDebitAFTTransferError'],
  [refuse(402, 'PARTIAL_AUTH_DECLINE'), 'isDebitAFTPartialAuthError'],
  [{ status: 422, data: null }, undefined],
  [{ status: 'FETCH_ERROR', error: 'offline' }, undefined],
  [undefined, undefined],
])('%j is recognised by %s alone', (error, expected) => {
  const matching = Object.entries(PREDICATES).filter(([, recognises]) => recognises(error));
  expect(matching.map(([name]) => name)).toEqual(expected ? [expected] : []);
});

test('reads what a refusal says besides its kind', () => {
  expect(getDebitAFTTransferIssuerDeclineName({ data: { issuer: 'Fairway Bank' } })).toBe(
    'Fairway Bank',
  );
  expect(getDebitAFTTransferIssuerDeclineName({ data: 'Bad gateway' })).toBe('');
  expect(getDebitOCTSmsStepUpError(refuse(403, 'STEP_UP_REQUIRED', sms))?.debit_oct_out_id).toBe(
    'push',
  );
  expect(getDebitOCTSmsStepUpError(refuse(403, 'STEP_UP_REQUIRED'))).toBeUndefined();
});
