import { useMemo, useState } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { freeSequencerImperatively } from '@/core/sequencer/freeSequencerImperatively';
import type { Celebration } from './Celebration';
import type { MilestoneCelebration } from './CelebrationContext';
import { celebrationFromMilestone } from './celebrationFromMilestone';

export interface RaisedCelebration extends Celebration {
  /** Where the customer was when it was raised. */
  screen?: string;
}

/** Screens on which celebrations take turns with other overlays. */
const SEQUENCED_SCREENS = ['Balance', 'Discover'] as const;

/** The celebrations to show, one after the other, and what screens may ask of them. */
export function useRaisedCelebrations() {
  const [raised, setRaised] = useState<readonly RaisedCelebration[]>([]);
  const service = useMemo(() => {
    const remove = (isOver: (celebration: RaisedCelebration) => boolean) =>
      setRaised((held) => held.filter((celebration) => !isOver(celebration)));

    const show = (celebration: Celebration) => {
      const next = { ...celebration, screen: navigationRef.getCurrentRoute()?.name };
      // Whoever celebrates the same event again means the one celebration.
      setRaised((held) => [...held.filter(({ eventName }) => eventName !== next.eventName), next]);
    };
    return {
      show,
      showFromMilestone: ({ milestone, testID, customParams }: MilestoneCelebration) => {
        const celebration = celebrationFromMilestone(milestone);
        if (!celebration) return false;
        const merged = { ...celebration, ...customParams };
        show({ ...merged, dialogContent: { ...merged.dialogContent, testID } });
        return true;
      },
      close: (screen: string) => remove((celebration) => celebration.screen === screen),
      /** Ends one for good, so that the screen's next overlay gets its turn. */
      finish: (finished: RaisedCelebration) => {
        remove((celebration) => celebration === finished);
        const screen = SEQUENCED_SCREENS.find((name) => name === finished.screen);
        if (screen) freeSequencerImperatively({ module: 'celebrations', screen });
      },
    };
  }, []);
  return { current: raised[0], service };
}
