import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isClosed, withoutTokens } from '@/core/session/closedSession';
import type { Session } from '@/core/session/types';
import { customerLeft } from '../customerLeft';
import type { RootState } from '../rootReducer';

type SessionState = {
  session?: Session;
  /** Whether this run knows who is signed in. Before that, the device's copy of the session tells. */
  isKnown: boolean;
  /** How many customers have left in this run. What is remembered for one is nothing to the next. */
  departures: number;
  sessionCount: number;
};

const initialState: SessionState = {
  session: undefined,
  isKnown: false,
  departures: 0,
  sessionCount: 0,
};

export const sessionSlice = createSlice({
  name: 'session',
  initialState,
  reducers: {
    updateSession(state, { payload }: PayloadAction<Session>) {
      state.session = payload;
      state.isKnown = true;
    },
    /** The customer's page stays, and asks for the passcode. */
    sessionClosed(state) {
      if (state.session) state.session = withoutTokens(state.session);
    },
    clearSession(state) {
      state.session = undefined;
      state.isKnown = true;
    },
    updateSessionCount(state, { payload }: PayloadAction<number>) {
      state.sessionCount = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, (state) => {
      state.session = undefined;
      state.isKnown = true;
      state.departures += 1;
    });
  },
});

export const { updateSession, sessionClosed, clearSession, updateSessionCount } =
  sessionSlice.actions;

export const selectSessionCount = (state: RootState) => state.session.sessionCount;
export const selectDepartures = (state: RootState) => state.session.departures;
export const selectSessionExists = (state: RootState) => state.session.session !== undefined;
/** Whether the passcode is asked for over the page. */
export const selectIsPageCovered = (state: RootState) => isClosed(state.session.session);
export const selectSessionUserId = (state: RootState) => state.session.session?.userId;
