import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { getLaunchArgument } from '@/core/settings/launchArguments';

export const useCanUserViewPoints = (): boolean => {
  const isOn = useBooleanFlag('user-can-view-points');
  return isOn === true || getLaunchArgument('e2eShouldDisplayPoints') !== undefined;
};
