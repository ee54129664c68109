import { addStrings } from '@/core/strings/stringTable';

/** What the headers say before a screen's own texts are there. */
addStrings({
  manageCard: 'Manage card',
  autopaySettings: 'Autopay',
  linkGRVPlus: 'Grovane Plus',
  cardBenefits: 'Card benefits',
});
