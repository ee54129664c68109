/*
 * Checks the exact log lines that useSaveAnswers writes for different sets of answers, once with a
 * back end that accepts and once with one that refuses. The hook runs against a real store with
 * fetch replaced, and fake timers carry it through the reading of the profile. Each row of the
 * table holds the answers, the lines expected on success and those expected on failure, in order.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { type Answers, useSaveAnswers } from './useSaveAnswers';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const address = {
  address1: '218 Maple St',
  city: 'Springdale',
  state: 'AR',
  postal_code: '72764',
  country_code: 'USA',
};
const profile = {
  first_name: 'Nadia',
  last_name: 'Newman',
  email: 'nadia@tamlo.example',
  home_address: address,
  dob: '1990-04-12',
  last_four_ssn: '6789',
};

/** What the log says of a shopper who answers so, and whom the back end refuses or not. */
async function readLog(answers: Answers, status: number) {
  jest.useFakeTimers();
  // The spy outlives a call of readLog, and each test calls it twice. Without mockClear the lines
  // of the accepted run would show up again in the refused one.
  const log = jest.spyOn(globalThis.console, 'log').mockClear().mockImplementation();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      (request as Request).method === 'GET'
        ? Response.json(status === 200 ? profile : {})
        : Response.json({}, { status }),
    );
  // A fresh store for each run, so that no profile read in the accepted run is left over for the
  // refused one.
  const store = createStore();
  const { result } = await renderHook(useSaveAnswers, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  // Starts the saving without waiting for it, as it may need the clock to be moved first. The
  // refused run rejects on purpose, hence the empty catch.
  await act(async () => void result.current(answers).catch(() => {}));
  for (let second = 0; second < 5; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  // Keeps what follows the prefix, such as "Success - Update dob command". Lines of another shape
  // give an empty array, which flatMap drops.
  return log.mock.calls.flatMap(
    ([line]) => /^\w+ \[Pay Later Onboarding] Pay Later Onboarding - (.*)/.exec(line)?.[1] ?? [],
  );
}

const name = { firstName: 'Nadia', lastName: 'Newman' };
const { email, dob } = profile;
/**
 * Its last four digits, 6789, must equal last_four_ssn in the profile above, or the accepted run
 * would never see the answer saved.
 */
const ssn = '219456789';

// Alarms go by these very words.
test.each<[Answers, string[], string[]]>([
  [
    { name },
    ['Success - Update profile user name', 'Success - Check user profile for name updated'],
    [
      'Failure - Update profile user name failed',
      'Failure - Update profile user onboarding name command failed',
    ],
  ],
  [
    { email, address },
    [
      'Success - Update email command',
      'Success - Update home address command',
      'Success - Check user profile for contact info updated',
    ],
    ['Failure - Update email command failed', 'Failure - Profile polling for contact info failed'],
  ],
  [
    { dob, ssn },
    [
      'Success - Update dob command',
      'Success - Update ssn command',
      'Success - Check user profile for identity updated',
    ],
    ['Failure - Update dob command failed', 'Failure - Profile polling for identity failed'],
  ],
  [
    { dob },
    ['Success - Update dob command', 'Success - Check user profile for dob updated'],
    ['Failure - Update dob command failed', 'Failure - Profile polling for dob failed'],
  ],
  [
    { ssn },
    ['Success - Update ssn command', 'Success - Check user profile for ssn updated'],
    ['Failure - Update ssn command failed', 'Failure - Profile polling for ssn failed'],
  ],
])('the log names what was answered: %j', async (answers, saved, refused) => {
  expect(await readLog(answers, 200)).toEqual(saved);
  expect(await readLog(answers, 400)).toEqual(refused);
});
