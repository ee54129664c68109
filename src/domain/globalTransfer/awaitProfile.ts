import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';

const MOST_POLLS = 12;

/** Whether the provider comes to know the customer within some seconds. */
export async function awaitProfile(store: ApiStore, mostPolls = MOST_POLLS): Promise<boolean> {
  const { getBankingUsersUserId } = bankingUsersApi.endpoints;
  const userId = selectUserId(store.getState());
  for (let polls = 0; polls < mostPolls; polls += 1) {
    if (polls > 0) await delay(HALF_SEC_IN_MS);
    const user = await readNow(store, getBankingUsersUserId, { userId });
    if (user.global_transfer?.profile_id) return true;
  }
  return false;
}
