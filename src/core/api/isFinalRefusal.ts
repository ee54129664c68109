import { readMember } from './apiErrorPredicates';

const TRY_LATER = [401, 408, 429];

/** Whether the back end has refused a request that it would refuse again as it is. */
export function isFinalRefusal(error: unknown): boolean {
  const status = Number(readMember(error, 'status'));
  return status >= 400 && status < 500 && !TRY_LATER.includes(status);
}
