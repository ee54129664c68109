/*
 * Adds the text for a barcode that fails to appear.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ payLaterBarcodeFailed: 'We can’t show your barcode' });
