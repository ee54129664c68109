import type { RootState } from '@/core/store/rootReducer';

/** To what the last code went, as the customer typed it. */
export const selectLoginPhoneNumber = (state: RootState) => state.login.login.phoneNumber ?? '';
export const selectLoginEmail = (state: RootState) => state.login.login.email ?? '';
