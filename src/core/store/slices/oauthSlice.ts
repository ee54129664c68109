import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { customerLeft } from '../customerLeft';
import type { RootState } from '../rootReducer';

/** A bank-data authorisation request that reached the app through a link. */
export type OauthState = { isInFlow: boolean; clientId: string | null; state: string | null };

const initialState: OauthState = { isInFlow: false, clientId: null, state: null };

export const oauthSlice = createSlice({
  name: 'oauth',
  initialState,
  reducers: {
    updateOauth: (_, { payload }: PayloadAction<OauthState>) => payload,
    clearOauth: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { updateOauth, clearOauth } = oauthSlice.actions;

export const selectOauth = (state: RootState) => state.oauth;
