import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { customerLeft } from '../customerLeft';

/** With what the customer is signing in. */
type Login = { email: string | null; phoneNumber: string | null };

const initialState: { login: Login } = { login: { email: null, phoneNumber: null } };

export const loginSlice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    updateLoginEmail({ login }, { payload }: PayloadAction<string>) {
      login.email = payload;
    },
    updateLoginPhoneNumber({ login }, { payload }: PayloadAction<string>) {
      login.phoneNumber = payload;
    },
    clearLogin: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { updateLoginEmail, updateLoginPhoneNumber, clearLogin } = loginSlice.actions;
