import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export type UtmName = 'utm_source' | 'utm_medium' | 'utm_campaign' | 'utm_content' | 'utm_term';
export type Utms = Partial<Record<UtmName, string>>;

const initialState: { utms: Utms } = {
  utms: { utm_source: '', utm_medium: '', utm_campaign: '', utm_content: '', utm_term: '' },
};

export const utmsSlice = createSlice({
  name: 'utms',
  initialState,
  reducers: {
    addUTMS(state, { payload }: PayloadAction<Utms>) {
      const { utm_source, utm_medium, utm_campaign, utm_content, utm_term } = payload;
      state.utms = { utm_source, utm_medium, utm_campaign, utm_content, utm_term };
    },
    clearUTMS: () => initialState,
  },
});

export const { addUTMS, clearUTMS } = utmsSlice.actions;

export const selectAllUtms = (state: RootState) => state.utms.utms;
export const selectAllUtmsWithValue = createSelector(
  selectAllUtms,
  (utms): Utms => Object.fromEntries(Object.entries(utms).filter(([, value]) => value)),
);
export const selectUtmsByName = (name: UtmName) => (state: RootState) => selectAllUtms(state)[name];
