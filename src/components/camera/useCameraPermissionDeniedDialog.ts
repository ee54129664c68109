/*
 * Shows a dialog with one button that leads to the app's settings and one that backs out. The
 * caller gives the body, the label of the second button and what that button does; the header and
 * the way to the settings are the same for everyone.
 */
import { openAppSettings } from '@/core/device/openAppSettings';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/dialogs/strings';
import './strings';

const logger = baseLogger.extend('CameraPermissionDeniedDialog');
const ANALYTICS = ['CameraDeniedOpenSettings'] as const;

interface CameraPermissionDeniedDialog {
  body: string;
  cancelLabel: string;
  /**
   * Runs on the second button; the settings button doesn't call it.
   */
  onCancel: () => void;
}

/** Tells a customer who refused the camera where to allow it. */
export function useCameraPermissionDeniedDialog() {
  const dispatch = useAppDispatch();
  const dialog = useSpeedBumpDialog();

  const openSettings = () =>
    openAppSettings((error) => {
      // A failure is logged, and shown as the modal with its default texts, since none are passed.
      logger.error('Unable to open settings page', { error });
      dispatch(showErrorModal());
    });

  return {
    showDialog: ({ body, cancelLabel, onCancel }: CameraPermissionDeniedDialog) =>
      dialog.showDialog({
        header: templateTs1('tamloCameraDeniedHeader'),
        primaryBody: body,
        primaryButton: {
          text: templateTs1('openSettings'),
          analytics: ANALYTICS,
          onPress: openSettings,
        },
        secondaryButton: { text: cancelLabel, analytics: ANALYTICS, onPress: onCancel },
      }),
  };
}
