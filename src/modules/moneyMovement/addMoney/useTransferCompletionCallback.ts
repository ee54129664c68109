/*
 * Decides where the customer lands once money has been added. For the 'Wireless' product the data
 * under its cache tag is invalidated and the parent navigator's history is rewritten to lead to
 * Checkout; any other product, or none, goes back one screen.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { HALDEN_WIRELESS_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTags } from '@/core/api/invalidation/invalidateHaldenTags';
import { useAppDispatch } from '@/core/store/hooks';
import { useResetParentNavigation } from './useResetParentNavigation';

/** Leaves for where the money was needed. */
export function useTransferCompletionCallback(navigation: NavigationProp<ParamListBase>) {
  const dispatch = useAppDispatch();
  const resetParentNavigation = useResetParentNavigation(navigation);
  return (product?: ProductName, completionParams?: object) => {
    if (product !== 'Wireless') {
      // The focus check keeps a late completion from closing a screen that the customer has opened
      // in the meantime.
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
      return;
    }
    invalidateHaldenTags(dispatch, [HALDEN_WIRELESS_CACHE_TAG]);
    // The two Checkout options exclude each other: with completion params a new route carrying
    // them is appended, without them the one already in the history is asked for.
    resetParentNavigation({
      parentHistoryTarget: 'Wireless',
      includeParentHistoryTarget: true,
      adjacentStackHistoryTarget: 'Checkout',
      includeAdjacentStackHistoryTarget: !completionParams,
      appendAdjacentStackRoutes: completionParams
        ? [{ name: 'Checkout', params: { ...completionParams, returningFromAddMoney: true } }]
        : [],
    });
  };
}
