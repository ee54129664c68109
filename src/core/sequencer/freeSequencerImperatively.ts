import type { Dispatch } from '@reduxjs/toolkit';
import { vantuStore } from '@/core/store/vantuStore';
import type { SequencedScreen, UIModule } from './uiModuleSequence';
import { freeSequencer } from './uiSequencerSlice';

export type ModuleToFree = {
  module: UIModule;
  screen: SequencedScreen;
  /** Milliseconds. The free happens also when the module is gone by then. */
  delayBeforeFreeingSequencer?: number;
};

export function freeModule(
  dispatch: Dispatch,
  { module, screen, delayBeforeFreeingSequencer }: ModuleToFree,
) {
  const free = () => dispatch(freeSequencer({ module, screen }));
  if (delayBeforeFreeingSequencer) setTimeout(free, delayBeforeFreeingSequencer);
  else free();
}

/** For code outside the screens. */
export const freeSequencerImperatively = (toFree: ModuleToFree) =>
  freeModule(vantuStore.store.dispatch, toFree);
