/*
 * Derives the module names from the Balance sequence, so both stay in step.
 */
import type { uiModuleSequence } from '@/core/sequencer/uiSequencerSlice';

export type BalanceModule = (typeof uiModuleSequence)['Balance'][number];
