/*
 * Gives the current route's analytics name; outside a screen `useRoute` throws.
 */
import { useRoute } from '@react-navigation/native';
import { analyticsNameForRoute } from './analyticsNameForRoute';

export const useRouteNameForAnalytics = () => analyticsNameForRoute(useRoute());
