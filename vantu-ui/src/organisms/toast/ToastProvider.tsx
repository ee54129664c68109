import type { PropsWithChildren } from 'react';
import { Box } from '../../atoms/Box';
import { useSafeInsets } from '../../hooks/useSafeInsets';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { Portal } from '../../overlay/Portal';
import { useStaysForExit } from '../../overlay/useStaysForExit';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ToastComponent } from './ToastComponent';
import { ToastContext } from './ToastContext';
import { IN_AND_OUT, ToastStackContext } from './toastStack';
import { useToastStack } from './useToastStack';
import { useToasts } from './useToasts';

const ABOVE_LOADER = 2000;

/** Draws the toasts of all screens at the top of the window. */
export function ToastProvider({ children }: PropsWithChildren) {
  const [toasts, service] = useToasts();
  const { top } = useSafeInsets();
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
            top={top + spacing.xs}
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
                  icon={toast.icon}
                  rightIcon={toast.rightIcon}
                  product={toast.product}
                  delay={toast.delay}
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
