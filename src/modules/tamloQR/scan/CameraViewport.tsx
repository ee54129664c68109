import { useState } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { updateCameraStatus } from '@/core/store/slices/appSlice';
import { RegisterCamera } from '@/platform/camera/RegisterCamera';

const logger = baseLogger.extend('VANTU Pay');

/** What the back camera sees. It is off while the app is in the background. */
export function CameraViewport({ onRead }: { onRead: (text: string) => void }) {
  const dispatch = useAppDispatch();
  const [isInForeground, setIsInForeground] = useState(true);
  useAppStateChange({
    onForeground: () => setIsInForeground(true),
    onBackground: () => setIsInForeground(false),
  });
  if (!isInForeground) return null;
  return (
    <RegisterCamera
      onRead={onRead}
      onError={(error) => {
        logger.error('Unable to start the camera', { error });
        dispatch(updateCameraStatus('CAMERA_ERROR'));
      }}
    />
  );
}
