import type { AppDispatch } from '@/core/store/createStore';
import { profileQueries } from './profileQueries';
import type { ProfileUser } from './types';

export type ProfileCopy = 'getProfileUser' | 'getProfileUserOnboarding';

type Request = { dispatch: AppDispatch; queryFulfilled: Promise<unknown> };

/**
 * Shows an edit in the cached copies before the back end answers, and takes exactly that edit back
 * when the request fails. A copy that was never read stays unread.
 */
export const writeIntoCopies =
  <Argument>(fieldsOf: (argument: Argument) => Partial<ProfileUser>, copies: ProfileCopy[]) =>
  async (argument: Argument, { dispatch, queryFulfilled }: Request) => {
    const edits = copies.map((copy) =>
      dispatch(
        profileQueries.util.updateQueryData(copy, undefined, (profile) => {
          Object.assign(profile, fieldsOf(argument));
        }),
      ),
    );
    try {
      await queryFulfilled;
    } catch {
      for (const edit of edits) edit.undo();
    }
  };
