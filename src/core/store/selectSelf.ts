import type { RootState } from './rootReducer';

/** The input of memoised selectors that need the whole state. */
export const selectSelf = (state: RootState) => state;
