import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetAccountFundingStatusQuery } from '@/domain/onboarding/quillet/fundingApi';

export const LOOK_EVERY_MS = 4500;

/** How the desk has added the customer's money; nothing until it's there, for which this page goes on asking. */
export function useDeskMoney() {
  const user_id = useAppSelector(selectUserId);
  const [isThere, setIsThere] = useState(false);
  const { data } = useGetAccountFundingStatusQuery(
    { user_id },
    { skip: !user_id, pollingInterval: isThere ? 0 : LOOK_EVERY_MS },
  );
  const money = data?.status === 'COMPLETED' ? data : undefined;
  if (money && !isThere) setIsThere(true);
  return money;
}
