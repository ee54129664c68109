import { useShouldShowModule } from '@/core/sequencer/useSequencer';
import type { BalanceModule } from '../sequence/BalanceModule';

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
