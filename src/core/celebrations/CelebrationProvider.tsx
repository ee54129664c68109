import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useTrack } from 'vantu-ui/analytics/useTrack';
import { Confetti } from 'vantu-ui/molecules/confetti/Confetti';
import { DialogLayer } from 'vantu-ui/overlay/DialogLayer';
import { baseLogger } from '@/core/logger/baseLogger';
import { useUpdateMilestoneMutation } from '@/core/milestones/milestonesApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { CelebrationContext } from './CelebrationContext';
import { CelebrationDialog } from './CelebrationDialog';
import { type RaisedCelebration, useRaisedCelebrations } from './useRaisedCelebrations';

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
          <>
            <CelebrationDialog
              key={shown.eventName}
              content={shown.dialogContent}
              onDone={() => service.finish(shown)}
            />
            {shown.showConfetti ? (
              <Confetti type={shown.confettiType} autoPlay loop={false} />
            ) : null}
          </>
        ) : null}
      </DialogLayer>
    </CelebrationContext>
  );
}

/** What has been celebrated isn't celebrated again. */
function useTakeNote(current: RaisedCelebration | undefined) {
  const track = useTrack();
  const userId = useAppSelector(selectUserId);
  const [updateMilestone] = useUpdateMilestoneMutation();
  const takeNote = useEffectEvent(({ eventName, milestoneIdentifiers }: RaisedCelebration) => {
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
