import type { VantuToVantuStatus } from './endpoints';

/** What a status means to the sender. */
export type PaymentOutcome = 'sent' | 'failed' | 'held' | 'unconfirmed';

/** Money counts as sent only by the word of the back end, and never by a status unknown here. */
export function outcomeOfStatus(status: VantuToVantuStatus | undefined): PaymentOutcome {
  switch (status) {
    case 'MOVE_FUND_COMPLETED':
    case 'EXTERNAL_MOVE_FUND_IN_PROGRESS':
      return 'sent';
    case 'MOVE_FUND_FAILED':
    case 'EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED':
      return 'failed';
    case 'MOVE_FUND_VERIFICATION_REQUIRED':
      return 'held';
    default:
      return 'unconfirmed';
  }
}
