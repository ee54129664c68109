import { changeStoredRecord } from '@/core/storage/changeStoredRecord';
import type { RootState } from '@/core/store/rootReducer';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import type { EnrollmentKey } from './Enrollments';

/** What a command opens. Of a product that can be held several times, the new account is none of those held before. */
export type Opening = { product: EnrollmentKey; heldBefore?: string[] };

/** Since when it is on its way, in milliseconds since the epoch. */
type Noted = { heldBefore?: string[]; since: number };
export type ProductsToCome = Partial<Record<EnrollmentKey, Noted>>;

/** Each customer of a device has their own. */
export const productsToComeKey = (userId: string) => `${userId}:PRODUCTS_TO_COME`;

/** Notes on the device that a product is on its way, and gives what was noted of it before. */
export async function noteProductToCome(userId: string, { product, heldBefore }: Opening) {
  let before: Noted | undefined;
  await changeStoredRecord<ProductsToCome>(productsToComeKey(userId), (noted) => {
    before = noted?.[product];
    return { ...noted, [product]: { heldBefore, since: Date.now() } };
  });
  return before;
}

/** The product doesn't come, unless something else that was noted before still does. */
export const forgetProductToCome = (userId: string, product: EnrollmentKey, before?: Noted) =>
  changeStoredRecord<ProductsToCome>(
    productsToComeKey(userId),
    (noted) => noted?.[product] && { ...noted, [product]: before },
  );

type Request<Reply> = { getState: () => unknown; queryFulfilled: Promise<{ data: Reply }> };

/** Started with each request that answers with an application: a declined one opens nothing. */
export const forgetIfDeclined =
  <Reply>(product: EnrollmentKey, stateOf: (reply: Reply) => string | undefined) =>
  async (_: unknown, { getState, queryFulfilled }: Request<Reply>) => {
    const reply = await queryFulfilled.catch(() => undefined);
    const userId = selectSessionUserId(getState() as RootState);
    if (reply && userId && stateOf(reply.data) === 'DECLINED') {
      await forgetProductToCome(userId, product);
    }
  };
