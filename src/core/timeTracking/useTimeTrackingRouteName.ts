import { navigationRef } from '@/core/navigation/navigationRef';

const currentRouteName = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** Gives the function that names the screen in view at the moment it is called. */
export const useTimeTrackingRouteName = () => currentRouteName;
