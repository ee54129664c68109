import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { customerLeft } from '../customerLeft';
import type { RootState } from '../rootReducer';

export type Coordinates = { latitude: number; longitude: number };

export type User = {
  id: string | null;
  /** The device-risk session token, sent with sign-in requests. */
  deviceFingerprint?: string;
  isFirstTimeLoan: boolean;
  /** Milliseconds since the epoch. */
  keychainAccessedTimestamp?: number;
  /** The device's position, or else that of the home postal code. */
  coordinates?: Coordinates;
  /** The device's position, only while the customer allows it. */
  userSharedCoordinates?: Coordinates;
  accountRecoveryMergeEntryPoint?: string;
  sardineSessionKey?: string;
};

const initialState: { user: User } = { user: { id: null, isFirstTimeLoan: true } };

/** The fingerprint and the keychain stamp belong to the device, not to the customer. */
const withoutCustomer = ({ user }: { user: User }): { user: User } => ({
  user: {
    ...initialState.user,
    deviceFingerprint: user.deviceFingerprint,
    keychainAccessedTimestamp: user.keychainAccessedTimestamp,
  },
});

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    updateUserId({ user }, { payload }: PayloadAction<string | null>) {
      user.id = payload;
    },
    updateDeviceFingerprint({ user }, { payload }: PayloadAction<string>) {
      user.deviceFingerprint = payload;
    },
    updateIsFirstTimeLoan({ user }, { payload }: PayloadAction<boolean>) {
      user.isFirstTimeLoan = payload;
    },
    updateUserKeychainAccessedTimestamp: {
      prepare: () => ({ payload: Date.now() }),
      reducer({ user }, { payload }: PayloadAction<number>) {
        user.keychainAccessedTimestamp = payload;
      },
    },
    clearUserKeychainAccessedTimestamp({ user }) {
      user.keychainAccessedTimestamp = undefined;
    },
    updateUserCoordinates({ user }, { payload }: PayloadAction<Coordinates>) {
      user.coordinates = payload;
    },
    updateUserSharedCoordinates({ user }, { payload }: PayloadAction<Coordinates>) {
      user.userSharedCoordinates = payload;
    },
    updateAccountRecoveryMergeEntryPoint({ user }, { payload }: PayloadAction<string>) {
      user.accountRecoveryMergeEntryPoint = payload;
    },
    updateSardineSessionKey({ user }, { payload }: PayloadAction<string>) {
      user.sardineSessionKey = payload;
    },
    clearUser: withoutCustomer,
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, withoutCustomer);
  },
});

export const {
  updateUserId,
  updateDeviceFingerprint,
  updateIsFirstTimeLoan,
  updateUserKeychainAccessedTimestamp,
  clearUserKeychainAccessedTimestamp,
  updateUserCoordinates,
  updateUserSharedCoordinates,
  updateAccountRecoveryMergeEntryPoint,
  updateSardineSessionKey,
  clearUser,
} = userSlice.actions;

export const selectUser = (state: RootState) => state.user.user;
export const selectUserId = (state: RootState) => selectUser(state).id ?? '';
export const selectUserIdOrNull = (state: RootState) => selectUser(state).id;
export const selectUserKeychainAccessedTimestamp = (state: RootState) =>
  selectUser(state).keychainAccessedTimestamp;
export const selectUserCoordinates = (state: RootState) => selectUser(state).coordinates;
export const selectUserSharedCoordinates = (state: RootState) =>
  selectUser(state).userSharedCoordinates;
export const selectIsFirstTimeLoan = (state: RootState) => selectUser(state).isFirstTimeLoan;
export const selectDeviceFingerprint = (state: RootState) => selectUser(state).deviceFingerprint;
export const selectAccountRecoveryMergeEntryPoint = (state: RootState) =>
  selectUser(state).accountRecoveryMergeEntryPoint;
export const selectSardineSessionKey = (state: RootState) => selectUser(state).sardineSessionKey;
