import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { makeLinkedAccount } from '@/domain/banking/accountsForTests';
import type { BankLinkingOutcome } from '@/platform/bankLinking/bankLinking';
import * as platform from '@/platform/bankLinking/openBankLinking';
import { usePlaid } from './usePlaid';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const linked = makeLinkedAccount({
  plaid_institution_name: 'Fairway',
  plaid_account_subtype: 'checking',
});
const account = { id: 'a', mask: '6612', subtype: 'checking' };
const success: BankLinkingOutcome = {
  type: 'success',
  publicToken: 'public',
  institution: { name: 'Fairway' },
  accounts: [account],
};
const another: BankLinkingOutcome = { ...success, accounts: [{ ...account, mask: '0001' }] };
const CONFIRMED: BankLinkingOutcome = { type: 'exit', errorCode: 'MICRODEPOSITS_ALREADY_VERIFIED' };

type Session = {
  outcome?: BankLinkingOutcome;
  idToVerify?: string;
  status?: number;
  /** The credit builder that the bank is to pay. */
  applicationId?: string;
};

/** Tells what the back end was asked to do and how the session ended. */
async function run({ outcome, idToVerify, status = 200, applicationId }: Session) {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  if (outcome) jest.spyOn(platform, 'openBankLinking').mockResolvedValueOnce(outcome);
  const told: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    told.push((await (request as Request).json()).command_name);
    const account = { linked_account_id: 'new', status: 'ACTIVE' };
    return Response.json({ ...account, linked_account: account }, { status });
  });
  const store = createStore();
  const { result } = await renderHook(
    () =>
      usePlaid({
        linkToken: 'link',
        onboardingContexts:
          applicationId === undefined ? undefined : { userId: 'u', applicationId },
        linkedAccountIdToVerify: idToVerify,
        linkedAccountList: [linked],
        onSuccess: ({ action }) => void told.push(action),
        onExit: (exit) => told.push(exit),
      }),
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  await act(async () => {
    const end = result.current.initialize();
    await jest.runAllTimersAsync();
    await end;
  });
  const { isVisible, headerText } = store.getState().app.errorModal;
  if (isVisible && !told.includes('refused')) told.push(headerText);
  return told;
}

test.each<[string, Session, string[]]>([
  ['in a build without the firm’s software', {}, ['closed', 'We can’t reach your bank from here']],
  ['with an account that is linked', { outcome: success }, ['alreadyLinked']],
  [
    'with another account of that bank',
    { outcome: { ...success, accounts: [{ ...account, mask: '0001' }, account] } },
    ['LINK_PLAID_ACCOUNT', 'LINKED'],
  ],
  [
    'with an account that our back end refuses',
    { outcome: another, status: 409 },
    ['LINK_PLAID_ACCOUNT', 'refused'],
  ],
  [
    'for a credit builder',
    { outcome: another, applicationId: 'c' },
    ['CB_LINK_PLAID_ACCOUNT', 'LINKED'],
  ],
  [
    'for a credit builder that nobody has applied for',
    { outcome: another, applicationId: '' },
    ['LINK_PLAID_ACCOUNT', 'LINKED'],
  ],
  [
    'with deposits that were confirmed before',
    { outcome: CONFIRMED, idToVerify: 'bank' },
    ['VERIFY_PLAID_SAME_DAY_DEPOSIT', 'VERIFIED', 'closed'],
  ],
  ['with the same answer where there is nothing to confirm', { outcome: CONFIRMED }, ['closed']],
])('a session %s', async (_, session, told) => {
  expect(await run(session)).toEqual(told);
});
