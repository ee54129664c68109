import { useEffect, useState } from 'react';
import type { useCardFields } from '@/core/cardData/useCardFields';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { canCaptureCard, captureCard } from '@/platform/camera/captureCard';
import { isUserCancelledError, type ScannedCard } from '@/platform/camera/ScannedCard';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';
import { useAskForCamera } from './useAskForCamera';
import './strings';

const logger = baseLogger.extend('Card Scan');

/** A field of the vault may say nothing of a text that it is given. What it does say comes later, and counts. */
const stateOf = (scanned: string, example: string): CardFieldState => ({
  isFieldUnedited: false,
  isValid: scanned.length === example.length,
  isEmpty: scanned === '',
});

/** Reads a card with the camera, so that its number needn't be typed. */
export function useScanCard(onChange: ReturnType<typeof useCardFields>['fields']['onChange']) {
  const dispatch = useAppDispatch();
  const mayUseCamera = useAskForCamera(templateTs1('scanCardCameraDenied'));
  const runOne = useOneAtATime();
  const [scannedCard, setScannedCard] = useState<ScannedCard>();

  // The vault's fields have taken it by now, and keep what the customer changes in them.
  useEffect(() => {
    if (scannedCard) setScannedCard(undefined);
  }, [scannedCard]);

  const scan = async () => {
    if (!(await mayUseCamera())) return;
    try {
      const card = await captureCard();
      setScannedCard(card);
      onChange('pan', stateOf(card.cardPan, '1234 1234 1234 1234'));
      onChange('exp', stateOf(card.cardExp, 'MM/YY'));
      onChange('cvc', stateOf(card.cardCVV, '123'));
    } catch (error) {
      if (isUserCancelledError(error)) return;
      logger.error('Error adding card via Blink OCR', { error });
      dispatch(
        showErrorModal({
          headerText: templateTs1('scanCardErrorHeader'),
          subheaderText: templateTs1('scanCardErrorSubheader'),
        }),
      );
    }
  };
  return {
    /** There for a moment, to be handed to the vault's fields. */
    scannedCard,
    /** Absent where there is no scanner. */
    scanCard: canCaptureCard() ? () => runOne(scan) : undefined,
  };
}
