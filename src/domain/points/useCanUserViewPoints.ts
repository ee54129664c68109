/*
 * Lets points show when the flag is true or the launch argument is present, whatever its value.
 */
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { getLaunchArgument } from '@/core/settings/environment';

export const useCanUserViewPoints = (): boolean => {
  const isOn = useBooleanFlag('user-can-view-points');
  return isOn === true || getLaunchArgument('e2eShouldDisplayPoints') !== undefined;
};
