import { isErrorOfType } from '@/core/api/apiErrorPredicates';

export const isWrongAnswer = (error: unknown) => isErrorOfType(error, 422, 'VERIFICATION_FAILED');

/** The back end takes no further answer. */
export const isWrongTooOften = (error: unknown) => isErrorOfType(error, 422, 'TOO_MANY_ATTEMPTS');
