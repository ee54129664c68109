import { combineSlices } from '@reduxjs/toolkit';
import { analyticsSlice } from './slices/analyticsSlice';
import { appSlice } from './slices/appSlice';
import { localStorageSlice } from './slices/localStorageSlice';
import { loginSlice } from './slices/loginSlice';
import { oauthSlice } from './slices/oauthSlice';
import { sessionSlice } from './slices/sessionSlice';
import { userSlice } from './slices/userSlice';
import { utmsSlice } from './slices/utmsSlice';

/**
 * What joins the store when its module loads, through `joinSlice` or `joinApiFamily`. Each adds its
 * own part of the state here: `declare module '@/core/store/rootReducer'`, and in it
 * `interface LazyLoadedSlices extends WithSlice<typeof itsSlice> {}`.
 */
export interface LazyLoadedSlices extends Record<never, never> {}

/** The core's slices are always there; those of products join when they load. */
const coreReducer = combineSlices(
  analyticsSlice,
  appSlice,
  localStorageSlice,
  loginSlice,
  oauthSlice,
  sessionSlice,
  userSlice,
  utmsSlice,
);

export const rootReducer = coreReducer.withLazyLoadedSlices<LazyLoadedSlices>();

/** A module that reads a joined slice has loaded it, so selectors may count on it. */
export type RootState = ReturnType<typeof coreReducer> & LazyLoadedSlices;
