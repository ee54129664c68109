/*
 * Adds the waiting banner's title and one text for each length of wait to the string table, as
 * soon as it's imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardChatBannerTitle: 'You’re in line for an agent',
  creditCardChatBannerSubheaderDirect: 'They usually join within a minute.',
  creditCardChatBannerSubheaderDelayed:
    'It’s taking a few minutes right now. You can keep using the app, and we’ll let you know.',
  creditCardChatBannerSubheaderExtendedDelay:
    'It’s taking longer than usual right now. You can keep using the app, and we’ll let you know.',
});
