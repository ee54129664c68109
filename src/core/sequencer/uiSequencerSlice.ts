import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { baseLogger } from '@/core/logger/baseLogger';
import { joinSlice } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import type { RootState } from '@/core/store/rootReducer';

const BalanceUIModuleSequence = [
  'delinquent-loan-alert',
  'cross-sell-interstitial',
  'vantu-cash-plus-interstitial',
  'post-onboarding-cross-sell-interstitial',
  'credit-card-interstitial',
  'popovers',
  'celebrations',
  'rewards-interstitial',
  'cashback-toasts',
] as const;

/** By landing screen, who may interrupt the customer there, and in what order. */
export const uiModuleSequence = {
  Balance: BalanceUIModuleSequence,
  WalletLanding: [
    'post-onboarding-cross-sell-interstitial',
    'tamlo-ecomm-vantu-cash-interstitial',
    'wallet-ftux-interstitial',
    'popovers',
    'wallet-dda-cross-sell-comparison-interstitial',
    'cashback-toasts',
  ],
  Discover: ['celebrations'],
  CreditBuilder: [],
  ProfileLanding: ['post-onboarding-cross-sell-interstitial'],
} as const;

export type SequencedScreen = keyof typeof uiModuleSequence;

export type UIModule = (typeof uiModuleSequence)[SequencedScreen][number];

export const sequencedScreens = ['Discover', 'Balance', 'WalletLanding'] as const;

const logger = baseLogger.extend('UI Sequencer');

/** Per screen the place in its sequence; past the end, every module has had its turn. */
type UISequencerState = { activeModule: Record<SequencedScreen, number> };

const initialState: UISequencerState = {
  activeModule: { Balance: 0, WalletLanding: 0, Discover: 0, CreditBuilder: 0, ProfileLanding: 0 },
};

export const uiSequencerSlice = createSlice({
  name: 'uiSequencer',
  initialState,
  reducers: {
    /** Hands the turn on. Only the module that has it can do so. */
    freeSequencer(
      { activeModule },
      { payload: { screen, module } }: PayloadAction<{ screen: SequencedScreen; module: UIModule }>,
    ) {
      const sequence: readonly UIModule[] = uiModuleSequence[screen] ?? [];
      if (sequence[activeModule[screen]] !== module) return;
      activeModule[screen] += 1;
      const next = sequence[activeModule[screen]];
      logger.debug(
        `UI sequencer freed by ${module}${next ? `, next module in line is ${next}` : ', sequencing has ended'}`,
      );
    },
    resetSequencer() {
      logger.debug('UI sequencer reset');
      return initialState;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(customerLeft, () => initialState);
  },
});

export const { freeSequencer, resetSequencer } = uiSequencerSlice.actions;

/** Nothing once the sequence of the screen has ended. */
export const selectActiveModule =
  (screen: SequencedScreen) =>
  (state: RootState): UIModule | undefined =>
    uiModuleSequence[screen][state.uiSequencer.activeModule[screen]];

declare module '@/core/store/rootReducer' {
  interface LazyLoadedSlices extends WithSlice<typeof uiSequencerSlice> {}
}

joinSlice(uiSequencerSlice);
