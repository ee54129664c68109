import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardChatBannerTitle: 'You’re in line for an agent',
  creditCardChatBannerSubheaderDirect: 'They usually join within a minute.',
  creditCardChatBannerSubheaderDelayed:
    'It takes a few minutes right now. You can use the app meanwhile: we’ll let you know.',
  creditCardChatBannerSubheaderExtendedDelay:
    'It takes longer than usual right now. You can use the app meanwhile: we’ll let you know.',
});
