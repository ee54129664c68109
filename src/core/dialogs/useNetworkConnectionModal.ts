/*
 * Watches the connection and raises a speed bump when the internet is known to be out of reach.
 * `isShown` guards against raising it twice before it is dismissed, and both the effect and a
 * screen's own call to `showModal` go through it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNetworkState } from '@/core/device/network';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSpeedBumpDialog } from './useSpeedBumpDialog';

const logger = baseLogger.extend('useNetworkConnectionModal');

interface NetworkConnectionModalOptions {
  header: string;
  message?: string;
  onCancel?: () => void;
  /** Leaves it to the screen to raise the warning. */
  showModalManually?: boolean;
}

/** Warns once that the internet is out of reach, and again only after the warning was dismissed. */
export function useNetworkConnectionModal(options: NetworkConnectionModalOptions) {
  const { header, message, onCancel, showModalManually = false } = options;
  const { showDialog } = useSpeedBumpDialog();
  const { type, isInternetReachable: isConnected } = useNetworkState() ?? {};
  const isShown = useRef(false);

  const showModal = () => {
    if (isShown.current) return;
    isShown.current = true;
    // Shared by the button and the cross, so after either a later loss can warn again.
    const dismiss = () => {
      isShown.current = false;
      onCancel?.();
    };
    showDialog({
      header,
      primaryBody: message,
      primaryButton: {
        text: templateTs1('okUpperCase'),
        analytics: ['CloseNetworkConnectionModal'],
        onPress: dismiss,
      },
      onCloseButton: dismiss,
    });
    logger.info('Network connection modal shown', { type, header });
  };

  // Reads the latest header, message and `onCancel` without making them reasons for the effect to
  // run again.
  const warn = useEffectEvent(showModal);
  useEffect(() => {
    // Compared with false, since undefined means not known yet.
    if (isConnected === false && !showModalManually) warn();
  }, [isConnected, showModalManually]);

  return { showModal, isConnected };
}
