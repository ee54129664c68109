import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import { selectApp } from '@/core/store/slices/appSelectors';
import { setBulletins } from '@/core/store/slices/appSlice';
import { logContentCardDismissed } from './contentCards';

/** Puts a bulletin away for good, on all boards and devices. */
export const dismissBulletin =
  (id: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    logContentCardDismissed(id);
    dispatch(
      setBulletins(selectApp(getState()).bulletins.filter((bulletin) => bulletin.id !== id)),
    );
  };
