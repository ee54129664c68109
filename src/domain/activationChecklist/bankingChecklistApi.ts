import { isAfter } from 'date-fns/isAfter';
import { type ApiRequest, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import { isDateNaN, readDate } from '@/core/dates/readDate';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { getTrueTime } from '@/core/time/backEndTime';
import {
  type BankingActivationChecklist,
  CHECKLIST_PATHS,
  type ChecklistCommandBody,
} from './endpoints';

/** A change is made once the checklist shows it. A checklist that is over is absent. */
const change =
  (path: string, isSo: (checklist?: BankingActivationChecklist) => boolean) =>
  (body: ChecklistCommandBody): ApiRequest => ({
    url: `/${BANKING_BASE_URL}${path}`,
    method: 'POST',
    body,
    // Who has finished it gets a bonus.
    touches: [USER_CHECKLIST_CACHE_TAG, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    async isDone(store): Promise<boolean> {
      const { getBankingActivationChecklist } = bankingChecklistApi.endpoints;
      const all = await readNow(store, getBankingActivationChecklist, { userId: body.user_id });
      return isSo(all.find(({ checklist_id }) => checklist_id === body.checklist_id));
    },
  });

export const bankingChecklistApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Only the first of the list counts. */
    getBankingActivationChecklist: build.query<BankingActivationChecklist[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}${CHECKLIST_PATHS.CHECKLISTS}`,
        params: { user_id: userId },
      }),
      transformResponse: toList,
      extraOptions: { showErrorModal: false },
      // Most steps are done by what the account shows.
      providesTags: [USER_CHECKLIST_CACHE_TAG, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    enrollIntoChecklist: build.mutation<unknown, ChecklistCommandBody>({
      query: change(
        CHECKLIST_PATHS.ENROLL,
        (checklist) =>
          checklist !== undefined && checklist.progress_status !== 'WAITING_ENROLLMENT',
      ),
    }),
    dismissChecklist: build.mutation<unknown, ChecklistCommandBody>({
      query: change(CHECKLIST_PATHS.DISMISS, (checklist) => !checklist?.visible),
    }),
  }),
});

export const {
  useGetBankingActivationChecklistQuery,
  useEnrollIntoChecklistMutation,
  useDismissChecklistMutation,
} = bankingChecklistApi;

export const getBankingActivationChecklistSelect = (state: RootState, args: { userId: string }) =>
  bankingChecklistApi.endpoints.getBankingActivationChecklist.select(args)(state).data;

export const selectFirstActivationChecklist = (state: RootState) =>
  getBankingActivationChecklistSelect(state, { userId: selectUserId(state) })?.[0];

export function selectVisibleActivationChecklist(state: RootState) {
  const checklist = selectFirstActivationChecklist(state);
  return checklist?.visible ? checklist : undefined;
}

type Term = { visible?: boolean; expireInDays?: number; expirationDate?: string };

/** A checklist whose end isn't known has no countdown to show, and counts as over. */
export function isChecklistExpired({ visible, expireInDays, expirationDate }: Term): boolean {
  if (!visible || expireInDays === undefined || !expirationDate) return true;
  return (
    expireInDays <= 0 ||
    isDateNaN(expirationDate) ||
    isAfter(getTrueTime(), readDate(expirationDate))
  );
}

export const isOver = (checklist: BankingActivationChecklist): boolean =>
  isChecklistExpired({
    visible: checklist.visible,
    expireInDays: checklist.expire_in_days,
    expirationDate: checklist.expires_at,
  });
