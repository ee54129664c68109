import type { uiModuleSequence } from '@/core/sequencer/uiModuleSequence';

export type BalanceModule = (typeof uiModuleSequence)['Balance'][number];
