/*
 * Runs the predicates for back-end failures against sample errors, both ones they must recognise
 * and near misses. A predicate must give false, not throw, for a body or an error of another
 * shape.
 */
import {
  is409ErrorWithEmail,
  isGlobalTransferMinimumThresholdNotMetError,
  isGlobalTransferStepUpApiError,
  isPosLoanOnboardingForbiddenUserError,
  isRiskProfileManagementApiError,
} from './apiErrorPredicates';

/**
 * Takes the code as unknown so that its type can be tested: the string "4015" matches, the number
 * 4015 doesn't.
 */
const belowMinimum = (code: unknown) => ({
  status: 400,
  data: { data: { display_data: { RECEIVE_AMOUNT_MIN_FOR_DESTINATION_NOT_MET: { code } } } },
});

// Rows hold the expected answer, the predicate and the error. The near misses change one thing,
// such as 400 for 403 under the same type, or cut the path short with null, a plain string or no
// error at all.
test.each<[boolean, (error: unknown) => boolean, unknown]>([
  [true, isRiskProfileManagementApiError, { status: 403, data: { type: 'RISK_DENIED' } }],
  [false, isRiskProfileManagementApiError, { status: 400, data: { type: 'RISK_DENIED' } }],
  [
    false,
    isRiskProfileManagementApiError,
    { status: 403, data: { type: 'RISK_PROFILE_MANAGEMENT_EMAIL_UPDATE_DENIED' } },
  ],
  [true, isGlobalTransferMinimumThresholdNotMetError, belowMinimum('4015')],
  [false, isGlobalTransferMinimumThresholdNotMetError, belowMinimum(4015)],
  [false, isGlobalTransferMinimumThresholdNotMetError, { status: 400, data: { data: null } }],
  [false, isGlobalTransferMinimumThresholdNotMetError, { status: 'FETCH_ERROR', error: 'x' }],
  [false, isGlobalTransferMinimumThresholdNotMetError, undefined],
  [
    true,
    isPosLoanOnboardingForbiddenUserError,
    { status: 403, data: { error: 'UNAUTHORIZED_USER_ACCESS' } },
  ],
  [
    true,
    isGlobalTransferStepUpApiError,
    { status: 400, data: { verification_id: 'v', global_transfer_id: 't' } },
  ],
  [true, is409ErrorWithEmail, { status: 409, data: { email: 'ana@tamlo.example' } }],
  [false, is409ErrorWithEmail, { status: 409, data: 'Conflict' }],
])('%s: %p %j', (expected, predicate, error) => {
  expect(predicate(error)).toBe(expected);
});
