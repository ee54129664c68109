/*
 * Shows a check mark for a fixed time, with a haptic, then hides it and runs the caller's
 * `onComplete`. State and timer live in this provider, so they carry on when the calling screen
 * unmounts.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Modal } from 'vantu-ui/overlay/Modal';
import { getProductColor } from 'vantu-ui/theme/getProductColor';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type Success, SuccessModalContext } from './useSuccessModal';

const SHOWN_FOR_MS = 1400;

/** Holds the one check mark that any screen can show, and that outlives that screen. */
export function SuccessModalProvider({ children }: PropsWithChildren) {
  const [success, setSuccess] = useState<Success>();
  // The copy is a new object for each call, so the effect restarts even for the same argument, and
  // `show()` without one still gives a truthy value. Held in state, the context value stays the
  // same across renders.
  const [modal] = useState(() => ({ show: (next?: Success) => setSuccess({ ...next }) }));

  useEffect(() => {
    if (!success) return;
    triggerHaptic('notificationSuccess');
    const timer = setTimeout(() => {
      // Hidden first, so that `onComplete` may show another.
      setSuccess(undefined);
      success.onComplete?.();
    }, SHOWN_FOR_MS);
    // A second call replaces the first: shown at 0 and again at 1000 ms, the mark hides at 2400 ms
    // and the first `onComplete` never runs.
    return () => clearTimeout(timer);
  }, [success]);

  const { themeColorKey } = getProductColor({ product: success?.product ?? 'Cash' });
  return (
    <SuccessModalContext value={modal}>
      {children}
      <Modal
        visible={success !== undefined}
        variant="opaque"
        presentationType="FADE"
        centerContent
        testID="success-modal"
      >
        <Box accessible role="img" aria-label={templateTs1('done')}>
          <CircleWell size="avatar" color={themeColorKey}>
            <VANTUIcon name="GenericCheck" size="xxl" color="backgroundPrimary" />
          </CircleWell>
        </Box>
      </Modal>
    </SuccessModalContext>
  );
}
