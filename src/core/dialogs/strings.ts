/*
 * Adds the dialogs' texts to the string table on import; `${requestId}` is literal here and gets
 * filled when the text is used.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  lockedAccountModalHeader: 'Your account is locked',
  lockedAccountModalSubheader:
    'We locked it to keep your money safe. Our support team can help you unlock it.',
  requestId: 'Request ID: ${requestId}',
  openSettings: 'Open settings',
  tamloCameraDeniedHeader: 'The camera is off for Tamlo',
  speedBumpDialogDefaultPrimaryButtonText: 'OK',
});
