/*
 * Adds the QR code's label to the string table when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ vantuToVantuQRCodeLabel: 'QR code' });
