import { addStrings } from '@/core/strings/stringTable';

addStrings({
  unfinishedAccountHeader: 'Your account isn’t open yet',
  unfinishedAccountSubheader: 'Our support team can help you finish opening it.',
});
