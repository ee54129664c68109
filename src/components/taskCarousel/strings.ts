/*
 * Registers the task carousel's pagination text when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// Plain quotes keep the placeholders for templateTs1 to fill.
addStrings({ taskXOfX: 'Task ${current} of ${total}' });
