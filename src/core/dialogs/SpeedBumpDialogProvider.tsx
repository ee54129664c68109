import { type PropsWithChildren, useMemo, useState } from 'react';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmDialogModal } from './ConfirmDialog';
import { type SpeedBump, SpeedBumpDialogContext } from './useSpeedBumpDialog';
import './strings';

const DEFAULT_ICON = 'GenericWarningCircle';
const DEFAULT_BUTTON = {
  text: templateTs1('speedBumpDialogDefaultPrimaryButtonText'),
  analytics: ['GlobalSpeedBumpDialogPrimaryButton', { label: 'Default' }],
} as const;

/** Holds the one speed bump that any screen can raise. */
export function SpeedBumpDialogProvider({ children }: PropsWithChildren) {
  const [isVisible, setIsVisible] = useState(false);
  const [speedBump, setSpeedBump] = useState<SpeedBump>({ primaryButton: {} });
  const dialog = useMemo(
    () => ({
      showDialog: (next: SpeedBump) => {
        setSpeedBump(next);
        setIsVisible(true);
      },
    }),
    [],
  );
  // Hidden first, so that the handler may raise the next speed bump.
  const hideThen = (handler?: () => void) => () => {
    setIsVisible(false);
    handler?.();
  };
  const { icon = DEFAULT_ICON, primaryButton, secondaryButton } = speedBump;
  return (
    <SpeedBumpDialogContext value={dialog}>
      {children}
      <ConfirmDialogModal
        isVisible={isVisible}
        icon={icon}
        header={speedBump.header}
        primaryBody={speedBump.primaryBody}
        product={speedBump.product}
        confirmButtonText={primaryButton.text ?? DEFAULT_BUTTON.text}
        confirmButtonAnalytics={primaryButton.analytics ?? DEFAULT_BUTTON.analytics}
        onConfirmPress={hideThen(primaryButton.onPress)}
        cancelButtonText={secondaryButton?.text}
        cancelButtonAnalytics={secondaryButton?.analytics}
        onCancelPress={secondaryButton?.onPress && hideThen(secondaryButton.onPress)}
        onCloseButton={hideThen(speedBump.onCloseButton)}
        closeButtonAnalytics={['SpeedBumpDialogClose']}
        testID={speedBump.testID ?? 'speed-bump-dialog'}
      />
    </SpeedBumpDialogContext>
  );
}
