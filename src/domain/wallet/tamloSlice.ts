import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';
import './tamloLegacySlice';

/** Where a payment at a register stands; until it has begun, only the camera counts. */
export type TamloPaymentStatus =
  | 'PAIRING'
  | 'POLLING'
  | 'SUCCESS'
  | 'CANCELLED'
  | 'REFUSED'
  | 'TIMED_OUT'
  | 'CARD_FROZEN'
  | 'ERROR';

type TamloState = {
  /** How a shopper came from the partner's checkout, and how far they are. */
  ecom: {
    manageMode?: boolean;
    chosenCardId?: string;
    crewlineCrossSellMode?: boolean;
    shouldSeeDDACrossSell?: boolean;
    calledCreateReferral?: boolean;
    seenInterstitial?: boolean;
    isPrefill?: boolean;
    /** What was typed before the customer went back to correct the name. */
    contact?: { email?: string; homeAddress?: FormAddress };
  };
  wallet: {
    /** What links brought along. */
    authCode?: string;
    latestDealAuthCode?: string;
    crewlineData?: string;
    /** When a new card was asked for, until the wallet has read its cards again. */
    replaceCardTimestamp?: number;
    /** A section on the screen says itself when another card became the default. */
    isListeningToDefaultCardChanges?: boolean;
  };
  /** The one payment at a register. */
  payment: { qrCode?: string; sessionId?: string; status?: TamloPaymentStatus };
};

const initialState: TamloState = { ecom: {}, wallet: {}, payment: {} };

const setter =
  <Part extends keyof TamloState, Field extends keyof TamloState[Part]>(part: Part, field: Field) =>
  (state: TamloState, { payload }: PayloadAction<TamloState[Part][Field]>) => {
    state[part][field] = payload;
  };

/** What the wallet keeps on the device while a customer signs up for it. */
export const tamloSlice = createSlice({
  name: 'tamlo',
  initialState,
  reducers: {
    clearEcomState(state) {
      state.ecom = {};
    },
    updateTamloEcomManageMode: setter('ecom', 'manageMode'),
    updateTamloEcomChosenCard: setter('ecom', 'chosenCardId'),
    updateTamloEcomCREWLINECrossSellMode: setter('ecom', 'crewlineCrossSellMode'),
    updateShouldSeeDDACrossSell: setter('ecom', 'shouldSeeDDACrossSell'),
    updateCalledCreateReferral: setter('ecom', 'calledCreateReferral'),
    updateSeenInterstitial: setter('ecom', 'seenInterstitial'),
    updateWalletEcomIsPrefill: setter('ecom', 'isPrefill'),
    updateWalletEcomContact: setter('ecom', 'contact'),

    updateTamloWalletAuthCode: setter('wallet', 'authCode'),
    updateTamloWalletLatestDealAuthCode: setter('wallet', 'latestDealAuthCode'),
    updateTamloWalletCREWLINEData: setter('wallet', 'crewlineData'),
    updateReplaceCardTimestamp: setter('wallet', 'replaceCardTimestamp'),
    clearReplaceCardTimestamp({ wallet }) {
      wallet.replaceCardTimestamp = undefined;
    },
    updateIsListeningToDefaultCardChanges: setter('wallet', 'isListeningToDefaultCardChanges'),
    clearIsListeningToDefaultCardChanges({ wallet }) {
      wallet.isListeningToDefaultCardChanges = false;
    },

    updateTamloQrCode: setter('payment', 'qrCode'),
    updateSessionId: setter('payment', 'sessionId'),
    updateTamloStatus: setter('payment', 'status'),
    clearTamloPayment(state) {
      state.payment = {};
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const {
  clearEcomState,
  updateTamloEcomManageMode,
  updateTamloEcomChosenCard,
  updateTamloEcomCREWLINECrossSellMode,
  updateShouldSeeDDACrossSell,
  updateCalledCreateReferral,
  updateSeenInterstitial,
  updateWalletEcomIsPrefill,
  updateWalletEcomContact,
  updateTamloWalletAuthCode,
  updateTamloWalletLatestDealAuthCode,
  updateTamloWalletCREWLINEData,
  updateReplaceCardTimestamp,
  clearReplaceCardTimestamp,
  updateIsListeningToDefaultCardChanges,
  clearIsListeningToDefaultCardChanges,
  updateTamloQrCode,
  updateSessionId,
  updateTamloStatus,
  clearTamloPayment,
} = tamloSlice.actions;

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof tamloSlice> {}
}

joinSlice(tamloSlice);

const makeSelect =
  <Part extends keyof TamloState, Field extends keyof TamloState[Part]>(part: Part, field: Field) =>
  (state: RootState): TamloState[Part][Field] =>
    tamloSlice.selectSlice(state)[part][field];

export const selectTamloEcommManageMode = makeSelect('ecom', 'manageMode');
export const selectTamloEcomChosenCard = makeSelect('ecom', 'chosenCardId');
export const selectTamloEcomCREWLINECrossSellMode = makeSelect('ecom', 'crewlineCrossSellMode');
export const selectShouldSeeDDACrossSell = makeSelect('ecom', 'shouldSeeDDACrossSell');
export const selectCalledCreateReferral = makeSelect('ecom', 'calledCreateReferral');
export const selectSeenInterstitial = makeSelect('ecom', 'seenInterstitial');
export const selectWalletEcomContact = makeSelect('ecom', 'contact');
export const selectWalletEcomIsPrefill = makeSelect('ecom', 'isPrefill');
export const selectTamloWalletAuthCode = makeSelect('wallet', 'authCode');
export const selectTamloLatestDealAuthCode = makeSelect('wallet', 'latestDealAuthCode');
export const selectTamloWalletCREWLINEData = makeSelect('wallet', 'crewlineData');
export const selectReplaceCardTimestamp = makeSelect('wallet', 'replaceCardTimestamp');
export const selectIsListeningToDefaultCardChanges = makeSelect(
  'wallet',
  'isListeningToDefaultCardChanges',
);
export const selectTamloQrCode = makeSelect('payment', 'qrCode');
export const selectTamloSessionId = makeSelect('payment', 'sessionId');
export const selectTamloStatus = makeSelect('payment', 'status');
