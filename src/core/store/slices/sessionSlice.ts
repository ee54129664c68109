import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Session } from '@/core/session/types';
import { customerLeft } from '../customerLeft';
import type { RootState } from '../rootReducer';

type SessionState = { session?: Session; sessionCount: number };

const initialState: SessionState = { session: undefined, sessionCount: 0 };

export const sessionSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    updateSession(state, { payload }: PayloadAction<Session>) {
      state.session = payload;
    },
    clearSession(state) {
      state.session = undefined;
    },
    updateSessionCount(state, { payload }: PayloadAction<number>) {
      state.sessionCount = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, (state) => {
      state.session = undefined;
    });
  },
});

export const { updateSession, clearSession, updateSessionCount } = sessionSlice.actions;

export const selectSessionCount = (state: RootState) => state.session.sessionCount;
export const selectSessionExists = (state: RootState) => state.session.session !== undefined;
export const selectSessionUserId = (state: RootState) => state.session.session?.userId;
