import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

type LocalStorageState = { isLoaded: boolean; values?: Record<string, string> };

const initialState: LocalStorageState = { isLoaded: false, values: undefined };

/** What the device's key-value storage holds, readable at once. */
export const localStorageSlice = createSlice({
  name: 'localStorage',
  initialState,
  reducers: {
    localStorageLoaded: (_, { payload }: PayloadAction<Record<string, string>>) => ({
      isLoaded: true,
      values: payload,
    }),
  },
});

export const { localStorageLoaded } = localStorageSlice.actions;

export const selectLocalStorageIsLoaded = (state: RootState) => state.localStorage.isLoaded;
export const selectLocalStorageValue = (state: RootState, key: string) =>
  state.localStorage.values?.[key];
