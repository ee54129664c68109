/*
 * Keeps one speed bump in state and gives the screens below a `showDialog` to fill it; a second
 * call replaces the first, whose handlers then don't run. Visibility is a comparison: the speed
 * bump shows while the store's number of departures equals the one noted when it was raised.
 */
import { type PropsWithChildren, useMemo, useState } from 'react';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectDepartures } from '@/core/store/slices/sessionSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmDialogModal } from './ConfirmDialog';
import { type SpeedBump, SpeedBumpDialogContext } from './useSpeedBumpDialog';
import './strings';

const DEFAULT_ICON = 'GenericWarningCircle';
/**
 * Looked up as the module loads, which works because the import of `./strings` has registered the
 * text by then.
 */
const DEFAULT_BUTTON = {
  text: templateTs1('speedBumpDialogDefaultPrimaryButtonText'),
  analytics: ['GlobalSpeedBumpDialogPrimaryButton', { label: 'Default' }],
} as const;

/** Holds the one speed bump that any screen can raise. It goes with its customer: the next one isn't to see it. */
export function SpeedBumpDialogProvider({ children }: PropsWithChildren) {
  const getDepartures = useLazySelector(selectDepartures);
  // Undefined means hidden. A customer's departure changes the store's number, so the dialog
  // closes without anyone resetting this.
  const [raisedAfter, setRaisedAfter] = useState<number>();
  const isVisible = useAppSelector(selectDepartures) === raisedAfter;
  const [speedBump, setSpeedBump] = useState<SpeedBump>({ primaryButton: {} });
  const dialog = useMemo(
    () => ({
      showDialog: (next: SpeedBump) => {
        setSpeedBump(next);
        setRaisedAfter(getDepartures());
      },
    }),
    [getDepartures],
  );
  // Hidden first, so that the handler may raise the next speed bump.
  const hideThen = (handler?: () => void) => () => {
    // The last update wins: a `showDialog` in the handler sets the number again after this,
    // whereas in the reverse order the next speed bump would be hidden at once.
    setRaisedAfter(undefined);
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
