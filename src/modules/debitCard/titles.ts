import { addStrings } from '@/core/strings/stringTable';

/** What the headers say before a screen's own texts are there. */
addStrings({
  cardDetailsTitle: 'Your card',
  replaceCardTitle: 'Replace card',
  virtualCardDetailsTitle: 'Virtual card',
});
