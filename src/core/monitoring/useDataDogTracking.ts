import { datadogScreenTracking } from './datadogScreenTracking';

type NavigationRef = { getCurrentRoute(): { name: string } | undefined };

/** Gives what the navigation container calls once it's ready: it reports the first screen. */
export const useDataDogTracking = (navigationRef: NavigationRef) => () => {
  const route = navigationRef.getCurrentRoute();
  if (route) datadogScreenTracking(route.name);
};
