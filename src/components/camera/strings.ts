/*
 * Adds the camera's texts to the shared string table as a side effect of being imported, so the
 * modules that look them up import it.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cameraPermissionAndroidHeader: 'Allow Tamlo to use the camera',
  cameraPermissionAndroidSubHeader:
    'It reads codes, cards and checks, so you don’t have to type them.',
  tamloScanCard: 'Scan card',
  scanCardCameraDenied: 'To scan your card, allow the camera in your settings, or type its number.',
  scanCardErrorHeader: 'We couldn’t read your card',
  scanCardErrorSubheader: 'Try again in better light, or type its number.',
});
