import type { Session } from '@/core/session/types';
import { isAccountReady } from './scopeRules';

type Options<Result> = {
  session: Session;
  onIsAccountReady: () => Result;
  onIsUnassociatedUser: () => Result;
  onRefreshReceivedUnexpectedAccessToken: () => Result;
};

export async function handleUserStatusOnSessionRefresh<Result>({
  session,
  onIsAccountReady,
  onIsUnassociatedUser,
  onRefreshReceivedUnexpectedAccessToken,
}: Options<Result>): Promise<Awaited<Result>> {
  if (!session.userId) return await onIsUnassociatedUser();
  if (isAccountReady(session)) return await onIsAccountReady();
  return await onRefreshReceivedUnexpectedAccessToken();
}
