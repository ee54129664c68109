import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';

const GAP = 4;

/** The height of an interstitial's header, which is little more than the window's own edge. */
export const useInterstitialReducedHeight = (): number => useSafeInsets().top + GAP;
