import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { toLoadEventProps, useValueShowcaseCellsData } from './useValueShowcaseCellsData';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/referAFriend/referralProgram', () => ({ useIsReferralActive: () => true }));

const APY = {
  savings: { plus: { apy: 4 }, basic: { dd_to_non_dd_apy_ratio: 8 } },
  pay_autosave: { basic: { apy: 2 } },
};
const checklist = (completed_tasks: number, visible = true) => ({
  '/activation-checklists': [
    { visible, completed_tasks, total_tasks: 3, bonus_amount: 25, tasks: [] },
  ],
});
const savesFromPay = (enabled: boolean) => ({
  '/pockets': [{ pocket_id: 'p', type: 'PayAutosave', pay_autosave_settings: { enabled } }],
});

/** What a path ends with, and what it answers. */
const ACCOUNT: Record<string, unknown> = {
  '/constants/v1': { banking: { apy_info: APY } },
  '/users/me': { role: 'BANKING_COMPLETE' },
  '/pockets': [],
  ...checklist(1),
};

async function openAccount(change: Record<string, unknown>) {
  const replies = Object.entries({ ...ACCOUNT, ...change });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { pathname } = new URL((input as Request).url);
    const reply = replies.find(([end]) => pathname.endsWith(end))?.[1];
    return reply === undefined ? Response.json({}, { status: 403 }) : Response.json(reply);
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await store.dispatch(
    bankingUsersApi.util.upsertQueryData(
      'getUserUserIdFeatures',
      { userId: 'me' },
      { show_activation_checklist: 'AVAILABLE' },
    ),
  );
  return ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
}

async function readCells(change: Record<string, unknown>) {
  const wrapper = await openAccount(change);
  const { result } = await renderHook(useValueShowcaseCellsData, { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const { BonusesAppears: bonuses, InterestAppears: interest } = toLoadEventProps(result.current);
  return { bonuses, interest, apy: result.current.interestCellData.apy };
}

test.each([
  ['has a checklist to finish', {}, 'ActivationChecklist'],
  ['has finished it', checklist(3), 'NoActivationChecklist'],
  ['no longer sees it', checklist(1, false), 'NoActivationChecklist'],
])('whoever %s earns a bonus', async (_, account, bonuses) => {
  expect(await readCells(account)).toMatchObject({ bonuses });
});

test.each([
  ['Plus', 4, { '/users/me': { is_direct_deposit_user: true }, ...savesFromPay(true) }],
  ['NotPlusWithPayAutosave', 2, savesFromPay(true)],
  ['NotPlus', 8, savesFromPay(false)],
  ['NotPlus', 0, { '/constants/v1': {} }],
])('for %s the figure of interest is %p', async (interest, apy, account) => {
  expect(await readCells(account)).toMatchObject({ interest, apy });
});

const Cell = () => void useGetConstantsQuery();
const Cells = () => (useValueShowcaseCellsData().isLoading ? null : <Cell />);

test('what can’t be read is asked for again by the cells, and not without end', async () => {
  const wrapper = await openAccount({ '/constants/v1': undefined });
  jest.mocked(fetch).mockClear();
  await render(<Cells />, { wrapper });
  await act(() => delay(500));
  const asked = jest.mocked(fetch).mock.calls.map(([input]) => (input as Request).url);
  expect(asked.filter((url) => url.endsWith('/constants/v1'))).toHaveLength(2);
});
