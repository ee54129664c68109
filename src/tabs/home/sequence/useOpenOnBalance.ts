import { useShouldShowModule } from '@/core/sequencer/turns';
import type { uiModuleSequence } from '@/core/sequencer/uiSequencerSlice';
import type { L1Status } from '@/domain/home/l1Status';

export type BalanceModule = (typeof uiModuleSequence)['Balance'][number];

type Interstitial = {
  module: BalanceModule;
  /** Whether `isDue` can be told by now. */
  isReady: boolean;
  isDue: boolean;
  /** Opens the screen and remembers it, so that it isn't due when the customer comes back. */
  open: () => void;
  onSkip?: () => void;
};

/** Opens a screen when the module has its turn on home. */
export const useOpenOnBalance = ({ isDue, open, ...rest }: Interstitial) =>
  useShouldShowModule({ screen: 'Balance', condition: isDue, callback: open, ...rest });

/** Whether all is known of a product, as far as it can be. Before its first request nothing loads yet. */
export const hasSettled = (product: L1Status, isHeld: boolean): boolean =>
  !isHeld || !(product.isLoading || product.isUninitialized);
