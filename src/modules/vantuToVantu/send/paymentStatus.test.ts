import type { VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import { awaitOutcome } from './paymentStatus';

/** Nothing stands for a read that fails; the last entry is read from then on. */
test.each<[(string | undefined)[], string]>([
  [['MOVE_FUND_STARTED', undefined, 'MOVE_FUND_COMPLETED'], 'sent'],
  [['MOVE_FUND_VERIFICATION_REQUIRED', 'EXTERNAL_MOVE_FUND_IN_PROGRESS'], 'sent'],
  [['EXTERNAL_MOVE_FUND_REQUESTED', 'EXTERNAL_MOVE_FUND_EXPIRATION_REQUESTED'], 'failed'],
  [['MOVE_FUND_STARTED', 'MOVE_FUND_VERIFICATION_REQUIRED'], 'held'],
  [['A_STATUS_OF_TOMORROW'], 'unconfirmed'],
  [[undefined], 'unconfirmed'],
])('a payment that reads %j counts as %s', async (statuses, outcome) => {
  jest.useFakeTimers();
  const read = async () =>
    (statuses.length > 1 ? statuses.shift() : statuses[0]) as VantuToVantuStatus;
  const ending = awaitOutcome(read);
  await jest.runAllTimersAsync();
  expect(await ending).toBe(outcome);
});
