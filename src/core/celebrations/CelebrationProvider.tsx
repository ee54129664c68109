import { type PropsWithChildren, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useTrack } from 'vantu-ui/analytics/AnalyticsContext';
import { Confetti } from 'vantu-ui/molecules/confetti/Confetti';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { Boundary } from '@/core/boundary/Boundary';
import { baseLogger } from '@/core/logger/baseLogger';
import { useUpdateMilestoneMutation } from '@/core/milestones/milestonesApi';
import { navigationRef } from '@/core/navigation/navigationRef';
import { freeSequencerImperatively } from '@/core/sequencer/turns';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { CelebrationDialog } from './CelebrationDialog';
import { celebrationFromMilestone } from './celebrationFromMilestone';
import { type Celebration, CelebrationContext, type MilestoneCelebration } from './useCelebration';

const logger = baseLogger.extend('Celebration Provider');

/** Holds the celebration that any screen can raise over itself. */
export function CelebrationProvider({ children }: PropsWithChildren) {
  const { current, service } = useRaisedCelebrations();
  // Stays while the overlay fades out.
  const [shown, setShown] = useState(current);
  if (current && current !== shown) setShown(current);
  useTakeNote(current);

  return (
    <CelebrationContext value={service}>
      {children}
      <DialogLayer
        visible={current !== undefined}
        accessibilityLabel={shown?.dialogContent.title}
        onRequestClose={() => {
          if (!current) return;
          service.finish(current);
          current.dialogContent.onClosePress?.();
        }}
        testID="celebration"
      >
        {shown ? (
          <Boundary key={shown.eventName} onFailed={() => service.finish(shown)}>
            <CelebrationDialog content={shown.dialogContent} onDone={() => service.finish(shown)} />
            {shown.showConfetti ? (
              <Confetti type={shown.confettiType} autoPlay loop={false} />
            ) : null}
          </Boundary>
        ) : null}
      </DialogLayer>
    </CelebrationContext>
  );
}

/** What has been celebrated isn't celebrated again. */
function useTakeNote(current: Celebration | undefined) {
  const track = useTrack();
  const userId = useAppSelector(selectUserId);
  const [updateMilestone] = useUpdateMilestoneMutation();
  const takeNote = useEffectEvent(({ eventName, milestoneIdentifiers }: Celebration) => {
    logger.info('Celebration shown', { eventName });
    track('CelebratoryScreen', { CelebratoryEvent: eventName });
    if (milestoneIdentifiers && userId) {
      void updateMilestone({ ...milestoneIdentifiers, user_id: userId, is_celebrated: true });
    }
  });
  useEffect(() => {
    if (current) takeNote(current);
  }, [current]);
}

/** Screens on which celebrations take turns with other overlays. */
const SEQUENCED_SCREENS = ['Balance', 'Discover'] as const;

/** The celebrations to show, one after the other, and what screens may ask of them. */
function useRaisedCelebrations() {
  const [raised, setRaised] = useState<readonly Celebration[]>([]);
  const service = useMemo(() => {
    const remove = (isOver: (celebration: Celebration) => boolean) =>
      setRaised((held) => held.filter((celebration) => !isOver(celebration)));

    const show = (celebration: Celebration) => {
      const next = { screen: navigationRef.getCurrentRoute()?.name, ...celebration };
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
      finish: (finished: Celebration) => {
        remove((celebration) => celebration === finished);
        const screen = SEQUENCED_SCREENS.find((name) => name === finished.screen);
        if (screen) freeSequencerImperatively({ module: 'celebrations', screen });
      },
    };
  }, []);
  return { current: raised[0], service };
}
