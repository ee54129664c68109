import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { MilestoneName } from './endpoints';
import { useGetMilestoneByNameQuery } from './milestonesApi';

/** Who was welcomed to what. The back end is told, too, but whoever comes from the welcome may be back before it has noted that. */
const welcomed = new Set<string>();

const keyOf = (name: MilestoneName, userId: string) => `${name} ${userId}`;

export const rememberWelcome = (name: MilestoneName, userId: string) =>
  welcomed.add(keyOf(name, userId));

/** Opens the welcome to a product for customers who see its page for the first time. */
export function useWelcomeOnce(
  name: MilestoneName,
  mayWelcome: boolean,
  openWelcome: (milestoneId: string) => void,
) {
  const isFocused = useIsFocused();
  const userId = useAppSelector(selectUserId);
  const { currentData } = useGetMilestoneByNameQuery({ name, userId }, { skip: !userId });
  const milestone = currentData?.milestone;
  const milestoneId = milestone?.is_celebrated ? undefined : milestone?.milestone_id;
  const open = useEffectEvent((id: string) => {
    if (welcomed.has(keyOf(name, userId))) return;
    rememberWelcome(name, userId);
    openWelcome(id);
  });
  useEffect(() => {
    if (milestoneId && isFocused && mayWelcome) open(milestoneId);
  }, [milestoneId, isFocused, mayWelcome]);
}
