/*
 * Offers the way to the virtual card of the default spend pocket and, apart from that, shows the
 * toast that the card was deleted. The deletion puts a key in the store's toast queue; when the
 * screen around this cell has focus, the key is turned into a toast and taken out of the queue.
 * The hook runs in this component and not in SettingsCell, so the toast still comes when the
 * pocket has no card left and the cell renders nothing.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsToastQueued } from '@/core/store/slices/appSelectors';
import { removeToastFromQueue } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { VIRTUAL_CARD_DELETED_TOAST } from '../virtualCard/virtualCardDeletedToast';
import { SettingsCell } from './SettingsCell';
import '../strings';

/** The card that only exists in the app. Also says that it is deleted, once it is gone. */
export function CheckingVirtualCardCell() {
  // The pocket can be undefined. The name then falls back to an empty string, and without a card
  // id onPress is undefined, which hides the cell.
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const pocketName = pocket?.name ?? '';
  useTellDeleted(pocketName);
  const openCard = useOpenRoute('Card', { screen: 'VirtualCardDetails' });
  return (
    <SettingsCell
      label={templateTs1('cardPocketVirtualCardLabel', { pocketName })}
      icon="CardCard"
      iconTestID="virtual-card-icon"
      onPress={pocket?.pocket_virtual_card_id ? openCard : undefined}
      analytics={['VirtualCard', { pocketName }]}
      testID="virtual-card-cell"
    />
  );
}

/**
 * Runs when the screen gains focus, and again while it has focus if isQueued changes.
 */
function useTellDeleted(pocketName: string) {
  const { show } = useToast();
  const dispatch = useAppDispatch();
  const isQueued = useAppSelector(selectIsToastQueued(VIRTUAL_CARD_DELETED_TOAST));
  // Kept in a ref so that a new show function or a renamed pocket does not make a new callback,
  // which would run the focus effect again.
  const latest = useLatestRef({ show, pocketName });
  useFocusEffect(
    useCallback(() => {
      if (!isQueued) return;
      const { show, pocketName } = latest.current;
      show({
        header: templateTs1(VIRTUAL_CARD_DELETED_TOAST, { pocketName }),
        delay: ONE_SEC_IN_MS,
      });
      // Taking the key out turns isQueued false; the effect then runs once more and returns at its
      // first line. Left in the queue, the toast would come back with each new focus.
      dispatch(removeToastFromQueue(VIRTUAL_CARD_DELETED_TOAST));
    }, [isQueued, dispatch, latest]),
  );
}
