/*
 * Registers, on import, the emoji for pockets that have none.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ defaultPocketEmoji: '💰' });
