import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

export type SignInStatus =
  /** The app just started and looks for a session. */
  | 'starting'
  | 'signedIn'
  /** There is a session, but whoever holds the phone must show a finger or face first. */
  | 'locked'
  /** The customer left without signing out, and can come back with the passcode alone. */
  | 'passcodeRequired'
  | 'signedOut'
  /** The same, but the customer didn't ask for it and has yet to be told. */
  | 'refused';

type State = { status: SignInStatus };

const initialState: State = { status: 'starting' };

/** In the store, so that the signed-in screens go in the same update as the customer's data. */
export const signInStatusSlice = createSlice({
  name: 'signInStatus',
  initialState,
  reducers: {
    signInStatusChanged(state, { payload }: PayloadAction<SignInStatus>) {
      state.status = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, ({ status }, { payload }) => {
      // Whoever is just signing in hears of it from the screen they are on.
      const isSurprised = payload === 'refused' && status !== 'signedOut';
      return { status: isSurprised ? 'refused' : 'signedOut' };
    });
  },
});

export const { signInStatusChanged } = signInStatusSlice.actions;

export const selectSignInStatus = (state: RootState) => state.signInStatus.status;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof signInStatusSlice> {}
}

joinSlice(signInStatusSlice);
