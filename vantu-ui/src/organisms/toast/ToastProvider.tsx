import { type PropsWithChildren, useEffect, useMemo, useRef, useState } from 'react';
import type { AnalyticsPair } from '../../analytics/AnalyticsContext';
import { AnimatedBox } from '../../atoms/AnimatedBox';
import { Box } from '../../atoms/Box';
import { useKeyboardInset } from '../../hooks/useKeyboardInset';
import { useSafeInsets } from '../../hooks/useSafeInsets';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useStaysForExit } from '../../overlay/overlayMotion';
import { Portal } from '../../overlay/Portal';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ONE_SEC_IN_MS } from '../../utils/timing';
import { Toast, type ToastProps } from './Toast';
import { ToastPlace } from './ToastPlace';
import { useHighestToastFloor } from './toastFloor';
import { IN_AND_OUT, IsNewestToastContext, ToastStackContext } from './toastStack';
import { ToastContext, type ToastOptions, type ToastService } from './useToast';

const ABOVE_LOADER = 2000;

/**
 * Draws the toasts of all screens above what stands at the lower edge of the page, such as its button: its header leads
 * back, and below that stands what most of them are about.
 */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, service] = useToasts();
  const insets = useSafeInsets();
  const keyboardInset = useKeyboardInset();
  const floor = useHighestToastFloor();
  const { spacing } = useDesignTheme();
  const { width, layoutMarginHorizontal } = useThemedWindowDimensions();
  const stack = useToastStack(toasts.map(({ id }) => id));
  const isDrawn = useStaysForExit(toasts.length > 0, IN_AND_OUT.durationMs);
  return (
    <ToastContext value={service}>
      {children}
      {isDrawn ? (
        <Portal zIndex={ABOVE_LOADER}>
          <Box
            position="absolute"
            top={insets.top}
            bottom={(keyboardInset || insets.bottom) + floor + spacing.xs}
            left={layoutMarginHorizontal}
            width={width}
            pointerEvents="box-none"
          >
            <ToastStackContext value={stack}>
              {toasts.map((toast, index) => (
                <ToastComponent
                  key={toast.id}
                  id={toast.id}
                  header={toast.header}
                  subheader={toast.subheader}
                  isFailure={toast.isFailure}
                  icon={toast.icon}
                  rightIcon={toast.rightIcon}
                  product={toast.product}
                  delay={toast.delay}
                  swipeEnabled={toast.handleBeforeClose !== undefined}
                  onClose={() => {
                    toast.handleBeforeClose?.();
                    service.close(toast.id);
                  }}
                  onDismiss={() => service.close(toast.id)}
                  currentIndex={index}
                  toastsArrayLength={toasts.length}
                />
              ))}
            </ToastStackContext>
          </Box>
        </Portal>
      ) : null}
    </ToastContext>
  );
}

/** A live toast and its place in the stack. */
interface ToastRecord extends Omit<ToastProps, 'analytics' | 'testID'> {
  analytics?: AnalyticsPair;
  /** Milliseconds until it comes in. */
  delay?: number;
  /** From the oldest, 0, up. */
  currentIndex: number;
  toastsArrayLength: number;
}

/** One toast of the stack, once its delay has passed. */
function ToastComponent(props: ToastRecord) {
  const { delay = 0, currentIndex, toastsArrayLength, ...toast } = props;
  const { analytics = ['GenericToast'] } = toast;
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  if (!isDue) return null;
  return (
    <AnimatedBox
      key={toast.id}
      entering={IN_AND_OUT}
      exiting={IN_AND_OUT}
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      zIndex={currentIndex}
      // Newer toasts move up from here, and would keep presses from the older ones.
      pointerEvents="box-none"
    >
      <IsNewestToastContext value={currentIndex === toastsArrayLength - 1}>
        <ToastPlace id={toast.id} header={toast.header} subheader={toast.subheader}>
          <Toast {...toast} analytics={analytics} testID="global-toast" />
        </ToastPlace>
      </IsNewestToastContext>
    </AnimatedBox>
  );
}

interface LiveToast extends ToastOptions {
  id: string;
}

const DEFAULT_DURATION_SECONDS = 5;

/** The live toasts in the order shown, and the service that shows and closes them. */
function useToasts(): [LiveToast[], ToastService] {
  const [toasts, setToasts] = useState<LiveToast[]>([]);
  const lastId = useRef(0);
  const service = useMemo<ToastService>(() => {
    const keep = (isKept: (toast: LiveToast) => boolean) =>
      setToasts((current) => current.filter(isKept));
    const close = (id: string) => keep((toast) => toast.id !== id);
    return {
      show: (options) => {
        const { autoHide = true, delay = 0, duration = DEFAULT_DURATION_SECONDS } = options;
        lastId.current += 1;
        const id = `toast-${lastId.current}`;
        setToasts((current) => [...current, { ...options, id }]);
        if (autoHide) setTimeout(() => close(id), delay + duration * ONE_SEC_IN_MS);
        return id;
      },
      close,
      closeAll: () => setToasts([]),
      closeOnNavStateChange: () => keep((toast) => !toast.closeOnNavigate),
    };
  }, []);
  return [toasts, service];
}

const GAP = 8;

/** Knows how high each toast is, and so how far up the newer ones stand. */
function useToastStack(ids: string[]) {
  const [heights, setHeights] = useState<Record<string, number>>({});
  return {
    measure: (id: string, height: number) =>
      setHeights((current) => ({ ...current, [id]: height + GAP })),
    topOf: (id: string) =>
      -ids.slice(0, ids.indexOf(id)).reduce((height, older) => height + (heights[older] ?? 0), 0),
  };
}
