/*
 * Treats two store flags as one-time requests: when one is true, an effect resets it and then runs
 * the matching callback.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  selectCashControlSheetTriggerClose,
  selectCashControlSheetTriggerOpen,
} from '@/core/app/appSelectors';
import { triggerCloseCashControlSheet, triggerOpenCashControlSheet } from '@/core/app/appSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

/** Does once what other screens ask of the menu, also when they asked before it was there. */
export function useSheetRequests({ open, close }: { open: () => void; close: () => void }) {
  const dispatch = useAppDispatch();
  const isOpenWanted = useAppSelector(selectCashControlSheetTriggerOpen);
  const isCloseWanted = useAppSelector(selectCashControlSheetTriggerClose);

  // The reset makes the next request a change from false to true again, without which the effect
  // would not rerun. As an effect event it calls the latest open without being a dependency.
  const openOnce = useEffectEvent(() => {
    dispatch(triggerOpenCashControlSheet(false));
    open();
  });
  const closeOnce = useEffectEvent(() => {
    dispatch(triggerCloseCashControlSheet(false));
    close();
  });
  useEffect(() => {
    if (isOpenWanted) openOnce();
  }, [isOpenWanted]);
  useEffect(() => {
    if (isCloseWanted) closeOnce();
  }, [isCloseWanted]);
}
