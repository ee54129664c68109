import { useEffect, useEffectEvent, useState } from 'react';
import { useSuccessModal } from '@/core/successModal/useSuccessModal';
import {
  CHECKMARK_ANIMATION_DELAY_MS,
  CHECKMARK_ANIMATION_DELAY_WEB_MS,
} from '@/domain/transfers/constants/timings';
import { isWeb } from '@/platform/os/isWeb';

/** Shows the check mark once the sheet has gone, and lets the screen go while it is covered. */
export function useShowSuccessModal({ onFinished }: { onFinished: () => void }) {
  const { show } = useSuccessModal();
  const [isArmed, setIsArmed] = useState(false);
  const handOff = useEffectEvent(() => {
    show();
    requestAnimationFrame(onFinished);
  });
  useEffect(() => {
    if (!isArmed) return;
    const wait = isWeb() ? CHECKMARK_ANIMATION_DELAY_WEB_MS : CHECKMARK_ANIMATION_DELAY_MS;
    const timer = setTimeout(() => handOff(), wait);
    return () => clearTimeout(timer);
  }, [isArmed]);
  return { showSuccessModal: () => setIsArmed(true) };
}
