/*
 * Adds the texts of the featured tiles to the string table when it is imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  ends: 'Ends in',
  vantuUpsShowcaseMilPointsGiveawayHeader: 'Win a million points',
  vantuUpsShowcaseMilPointsGiveawaySubheader: 'Each purchase is a chance to win',
  referAFriendFeaturedSubheader: 'Send your link, and see who has joined',
});
