import { type PropsWithChildren, useMemo, useRef, useState } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import type { IconName } from 'vantu-ui/icons/icons';
import { FullScreenLoader } from 'vantu-ui/organisms/FullScreenLoader';
import { WaveLoader } from 'vantu-ui/organisms/waveLoader/WaveLoader';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { latestEnding } from 'vantu-ui/overlay/useEndsWaiting';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useTimeTrackingOutsideNavigation } from '@/core/monitoring/useTimeTrackingOutsideNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HIDE_LOADER_DELAY_MS } from './hideLoaderDelay';
import {
  LoaderContext,
  type LoaderOverlay,
  type LoaderVariant,
  type LoadingText,
  type WaveOptions,
  type WaveOverlay,
} from './useLoader';
import './strings';

/** The app's one full-screen loader and its one wave, above every screen. */
export function LoaderProvider({ children }: PropsWithChildren) {
  const [loader, loaderOverlay] = useLoaderOverlay();
  const [wave, waveOverlay] = useWaveOverlay();
  // Screens begin their requests anew when the functions change.
  const overlay = useMemo(
    () => ({ ...loaderOverlay, ...waveOverlay }),
    [loaderOverlay, waveOverlay],
  );
  useBackPress(loader.visible);
  return (
    <LoaderContext value={overlay}>
      {children}
      <FullScreenLoader
        visible={loader.visible}
        variant={loader.variant}
        headline={loader.loadingText?.title ?? ''}
        subheadline={loader.loadingText?.subtitle}
        iconName={loader.iconName}
        iconColor={loader.iconColor}
        withLoaderDots={!loader.iconName}
        testID="fullscreen-loader-backdrop"
      />
      <WaveLoader {...wave} />
    </LoaderContext>
  );
}

/** The backdrops, the strongest first. */
const LOADER_VARIANTS = ['opaque', 'translucent', 'transparent'] as const;

/** How many requests of each kind are under way. */
type LoaderRequests = Record<LoaderVariant, number>;

interface LoaderState {
  visible: boolean;
  variant: LoaderVariant;
  loadingText?: LoadingText;
  iconName?: IconName;
  iconColor?: ColorKey;
}

type LoaderRequestsOverlay = Pick<LoaderOverlay, 'showLoader' | 'hideLoader'>;

const TIMING = 'LoadingModal';

const strongestRequested = (requests: LoaderRequests): LoaderVariant | undefined =>
  LOADER_VARIANTS.find((variant) => requests[variant] > 0);

const spoken = (text?: LoadingText) =>
  text?.title ? `${text.title}, ${text.subtitle ?? ''}` : templateTs1('screenLoading');

/** Gives the next page time to ask for the loader, and is too short to be seen. */
const TAKE_OVER_MS = 50;

/** The loader waits for another screen to need it, but not over what the customer waited for. */
function whenNotTakenOver(
  hide: () => void,
  isWaitingOver: () => boolean,
  waitMs = HIDE_LOADER_DELAY_MS,
) {
  setTimeout(
    () => {
      if (waitMs <= TAKE_OVER_MS || isWaitingOver()) hide();
      else whenNotTakenOver(hide, isWaitingOver, waitMs - TAKE_OVER_MS);
    },
    Math.min(waitMs, TAKE_OVER_MS),
  );
}

/** The loader's state and the functions that screens steer it by, which keep their identity. */
function useLoaderOverlay(): [LoaderState, LoaderRequestsOverlay] {
  const [state, setState] = useState<LoaderState>({ visible: false, variant: 'transparent' });
  const announce = useImperativeAccessibilityAnnouncement();
  const { startManualTimeTracking, stopManualTimeTracking } = useTimeTrackingOutsideNavigation();
  // Several screens may begin and end requests before the next render.
  const requests = useRef<LoaderRequests>({ opaque: 0, translucent: 0, transparent: 0 });
  const endingBefore = useRef(0);

  const overlay = useMemo<LoaderRequestsOverlay>(() => {
    const endRequest = (variant: LoaderVariant) => {
      requests.current[variant] = Math.max(0, requests.current[variant] - 1);
      const next = strongestRequested(requests.current);
      if (next) {
        setState((current) => ({ ...current, variant: next }));
        return;
      }
      stopManualTimeTracking(TIMING, { variant });
      setState((current) => ({ ...current, visible: false }));
      announce(templateTs1('screenLoaded'), 'polite');
    };
    // A page that customers wait from isn't what they wait for, though it may tell of an earlier ending.
    const isWaitingOver = () => latestEnding() > endingBefore.current;
    return {
      showLoader: (variant, loadingText, iconName, iconColor) => {
        endingBefore.current = latestEnding();
        requests.current[variant] += 1;
        const strongest = strongestRequested(requests.current) ?? variant;
        setState({ visible: true, variant: strongest, loadingText, iconName, iconColor });
        announce(spoken(loadingText));
        startManualTimeTracking(TIMING, { variant, loadingText });
      },
      hideLoader: (variant, skipDelay) => {
        if (skipDelay) endRequest(variant);
        else whenNotTakenOver(() => endRequest(variant), isWaitingOver);
      },
    };
  }, [announce, startManualTimeTracking, stopManualTimeTracking]);

  return [state, overlay];
}

interface WaveState extends WaveOptions {
  visible: boolean;
  isEnding: boolean;
  onEnded: () => void;
}

const HIDDEN = { visible: false, isEnding: false, onEnded: () => {} };
const NO_TEXTS: WaveOptions = { loadingText: '', finishedText: '', color: 'primaryA' };

/** The wave's state and the functions that screens steer it by, which keep their identity. */
function useWaveOverlay(): [WaveState, WaveOverlay] {
  const [state, setState] = useState<WaveState>({ ...NO_TEXTS, ...HIDDEN });
  const overlay = useMemo<WaveOverlay>(
    () => ({
      showWaveLoader: (options) => setState({ ...HIDDEN, ...options, visible: true }),
      setWaveLoaderFinishedText: (finishedText) =>
        setState((current) => ({ ...current, finishedText })),
      hideWaveLoader: (onEnded) => {
        const leave = () => {
          onEnded?.();
          setState((current) => ({ ...current, ...HIDDEN }));
        };
        setState((current) => ({ ...current, isEnding: true, onEnded: leave }));
      },
    }),
    [],
  );
  return [state, overlay];
}
