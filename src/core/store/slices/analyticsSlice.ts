import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

type AnalyticsState = { screenEventId?: string };

const initialState: AnalyticsState = { screenEventId: undefined };

export const analyticsSlice = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    screenEventPosted(state, { payload }: PayloadAction<{ id: string }>) {
      state.screenEventId = payload.id;
    },
  },
});

export const { screenEventPosted } = analyticsSlice.actions;

export const selectAnalytics = (state: RootState) => state.analytics;
export const selectScreenEventId = (state: RootState) => state.analytics.screenEventId;
