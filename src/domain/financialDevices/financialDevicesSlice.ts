import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import type { FinancialDevice } from './endpoints';

/** How the picker and the screens that link accounts look to those who came from a product. */
type ProductConfiguration = {
  /** Sent with their events. */
  analyticsContext: string;
  buttonColor?: ButtonColor;
  productColor?: ColorKey;
  product?: 'CreditCard';
};

const CONFIGURATIONS = {
  default: { analyticsContext: '' },
  CreditCard: {
    analyticsContext: 'CreditCard',
    buttonColor: 'productCreditCard',
    productColor: 'productCreditCardPrimary',
    product: 'CreditCard',
  },
} satisfies Record<string, ProductConfiguration>;

type FinancialDevicesState = {
  /** The picker that the customer left to link an account is to open again. */
  shouldOpenSheet: boolean;
  justLinkedDevice?: FinancialDevice;
  product?: 'CreditCard';
};

const initialState: FinancialDevicesState = { shouldOpenSheet: false };

/** Brings customers back from linking an account to the picker they came from. */
export const financialDevicesSlice = createSlice({
  name: 'financialDevices',
  initialState,
  reducers: {
    configureModule(state, { payload }: PayloadAction<FinancialDevicesState['product']>) {
      state.product = payload;
    },
    justLinkedNewDevice(state, { payload }: PayloadAction<FinancialDevice>) {
      state.shouldOpenSheet = true;
      state.justLinkedDevice = payload;
    },
    goBackToSheet(state) {
      state.shouldOpenSheet = true;
    },
    openedSheet(state) {
      state.shouldOpenSheet = false;
      state.justLinkedDevice = undefined;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { configureModule, justLinkedNewDevice, goBackToSheet, openedSheet } =
  financialDevicesSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof financialDevicesSlice> {}
}

joinSlice(financialDevicesSlice);

export const selectFinancialDevicesProductConfiguration = (
  state: RootState,
): ProductConfiguration =>
  CONFIGURATIONS[financialDevicesSlice.selectSlice(state).product ?? 'default'];

export const selectShouldOpenFinancialDeviceSheet = (state: RootState) =>
  financialDevicesSlice.selectSlice(state).shouldOpenSheet;

export const selectJustLinkedDevice = (state: RootState) =>
  financialDevicesSlice.selectSlice(state).justLinkedDevice;
