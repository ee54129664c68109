import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { baseLogger } from '@/core/logger/baseLogger';
import { customerLeft } from '@/core/store/customerLeft';
import { joinSlice } from '@/core/store/joinStore';
import type { RootState } from '@/core/store/rootReducer';
import { type SequencedScreen, type UIModule, uiModuleSequence } from './uiModuleSequence';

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
