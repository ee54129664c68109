/*
 * Checks how the outcome of a resumed inquiry turns into a returned status or a thrown error, with
 * `resumeInquiry` mocked so that no real check opens. The first two tests go through `start`,
 * which queues one outcome and then calls `startPersona`. The last one goes through the hook and
 * shows that incomplete credentials end the run before the mock is reached.
 */
import { renderHook } from '@testing-library/react-native';
import type { InquiryOutcome } from '@/platform/identityCheck/inquiry';
import { resumeInquiry } from '@/platform/identityCheck/resumeInquiry';
import { IDVCancelledError, IDVFailedError } from './idvErrors';
import { startPersona, usePersonaIdentityInquiry } from './startPersona';

jest.mock('@/platform/identityCheck/resumeInquiry', () => ({ resumeInquiry: jest.fn() }));

const start = (outcome: InquiryOutcome) => {
  jest.mocked(resumeInquiry).mockResolvedValueOnce(outcome);
  return startPersona({ inquiryID: 'inquiry', sessionToken: 'given token' });
};

test('a finished check gives its status, whatever that is', async () => {
  expect(await start({ type: 'complete', status: 'failed' })).toBe('failed');
});

test.each<[InquiryOutcome, Error]>([
  [
    { type: 'cancelled', sessionToken: 'new token' },
    new IDVCancelledError('IDV - User canceled', 'inquiry'),
  ],
  [{ type: 'error', message: 'No camera' }, new IDVFailedError('No camera')],
  [{ type: 'error' }, new IDVFailedError('')],
])('%j is an error, and no token is logged', async (outcome, error) => {
  const log = jest.spyOn(console, 'log');
  // Spying again on the same method gives back the earlier row's spy, whose calls would add to the
  // single one expected below.
  log.mockClear();
  const thrown = await start(outcome).catch((reason) => reason);
  expect(thrown).toEqual(error);
  // `toEqual` doesn't compare the classes of two errors, so a cancellation and a failure have to
  // be told apart here.
  expect(thrown.constructor).toBe(error.constructor);
  expect(log).toHaveBeenCalledTimes(1);
  // Both the token passed in and the one in the cancelled outcome contain this word, so one search
  // covers them.
  expect(JSON.stringify(log.mock.calls)).not.toContain('token');
});

test('without credentials no check starts', async () => {
  jest.mocked(resumeInquiry).mockClear();
  const getPersonaCredentials = async () => ({ personaInquiryId: 'id', personaSessionToken: '' });
  const { result } = await renderHook(() => usePersonaIdentityInquiry({ getPersonaCredentials }));
  expect(await result.current.startPersonaIdentityInquiry()).toBeUndefined();
  expect(result.current.isLoading).toBe(false);
  expect(resumeInquiry).not.toHaveBeenCalled();
});
