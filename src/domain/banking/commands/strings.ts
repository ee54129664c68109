import { addStrings } from '@/core/strings/stringTable';

/** What commands change, in the middle of a sentence. */
addStrings({
  commandThingCard: 'your card',
});
