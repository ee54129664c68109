/*
 * Adds the recipient search title and the QR code label to the string table when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuToVantuRecipientSearchTitle: 'Send money',
  vantuToVantuQRCodeLabel: 'QR code',
});
