import { useIsFocused } from '@react-navigation/native';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

/**
 * Prices change all the time, but only matter on the screen that is looked at. A poll that fails is made up for
 * by the next one.
 */
export const usePricePolling = () => ({ pollingInterval: useIsFocused() ? 5 * ONE_SEC_IN_MS : 0 });
