/*
 * Registers the texts of both kinds of reminder when imported; `remindOf` picks the pair by the
 * offer's category.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  nearestGasOfferNotificationTitle: 'Cash back on gas near you',
  nearestGasOfferNotificationSubtitle: 'Claim the offer before you fill up.',
  nearestNonGasOfferNotificationTitle: 'Cash back near you',
  nearestNonGasOfferNotificationSubtitle: 'Claim the offer before you pay.',
});
