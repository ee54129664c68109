/*
 * Counts the open requests for each loader variant in a ref and derives from the counts what is
 * shown. A showLoader adds a request, and a hideLoader with the same variant takes it back; the
 * loader goes once no request is left. The ref changes at once, while the state follows for
 * rendering.
 */
import { useMemo, useRef, useState } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/useImperativeAccessibilityAnnouncement';
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTimeTrackingOutsideNavigation } from '@/core/timeTracking/useTimeTrackingOutsideNavigation';
import { HIDE_LOADER_DELAY_MS } from './hideLoaderDelay';
import type { LoaderOverlay, LoadingText } from './LoaderContext';
import { type LoaderRequests, type LoaderVariant, strongestRequested } from './loaderRequests';
import './strings';

interface LoaderState {
  visible: boolean;
  variant: LoaderVariant;
  loadingText?: LoadingText;
  iconName?: IconName;
  iconColor?: ColorKey;
}

type LoaderRequestsOverlay = Pick<LoaderOverlay, 'showLoader' | 'hideLoader'>;

const TIMING = 'LoadingModal';

/**
 * A title without a subtitle is read as the title and a bare comma; without a title the general
 * phrase is used.
 */
const spoken = (text?: LoadingText) =>
  text?.title ? `${text.title}, ${text.subtitle ?? ''}` : templateTs1('screenLoading');

/** The loader's state and the functions that screens steer it by, which keep their identity. */
export function useLoaderOverlay(): [LoaderState, LoaderRequestsOverlay] {
  const [state, setState] = useState<LoaderState>({ visible: false, variant: 'transparent' });
  const announce = useImperativeAccessibilityAnnouncement();
  const { startManualTimeTracking, stopManualTimeTracking } = useTimeTrackingOutsideNavigation();
  // Several screens may begin and end requests before the next render.
  const requests = useRef<LoaderRequests>({ opaque: 0, translucent: 0, transparent: 0 });

  const overlay = useMemo<LoaderRequestsOverlay>(() => {
    const endRequest = (variant: LoaderVariant) => {
      // Stops at zero, so that a surplus hide can't swallow the next show of that variant.
      requests.current[variant] = Math.max(0, requests.current[variant] - 1);
      const next = strongestRequested(requests.current);
      // With one opaque and one translucent request open, ending the opaque one leaves the loader
      // up as translucent, with its texts and icon unchanged.
      if (next) {
        setState((current) => ({ ...current, variant: next }));
        return;
      }
      stopManualTimeTracking(TIMING, { variant });
      setState((current) => ({ ...current, visible: false }));
      announce(templateTs1('screenLoaded'), 'polite');
    };
    return {
      showLoader: (variant, loadingText, iconName, iconColor) => {
        requests.current[variant] += 1;
        const strongest = strongestRequested(requests.current) ?? variant;
        // Replaces the whole state, so a show without texts or icon clears those of an earlier
        // request.
        setState({ visible: true, variant: strongest, loadingText, iconName, iconColor });
        announce(spoken(loadingText));
        startManualTimeTracking(TIMING, { variant, loadingText });
      },
      hideLoader: (variant, skipDelay) => {
        // A delayed request still counts until its timer fires, so a show made meanwhile keeps the
        // loader up without a gap.
        if (skipDelay) endRequest(variant);
        else setTimeout(() => endRequest(variant), HIDE_LOADER_DELAY_MS);
      },
    };
  }, [announce, startManualTimeTracking, stopManualTimeTracking]);

  return [state, overlay];
}
