import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankingFeatureUnavailableBannerSubheader: 'We’re working on it. Your money is safe.',
  bankingUnusualActivityBannerHeader: 'We noticed unusual activity',
  bankingUnusualActivityBannerSubheader:
    'To keep your money safe, some features are paused for now.',
  bankingUnusualActivityActionSheetHeader: 'Paused for your safety',
  bankingUnusualActivityActionSheetBody: 'Until we’ve looked into it, you can’t use:',
  bankingUnusualActivityActionSheetDisclaimer:
    'Your money stays in your account. Contact support if you have questions.',
  unorderedListText: '•  ${text}',
});
