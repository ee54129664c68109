import { addStrings } from '@/core/strings/stringTable';
import '@/domain/payLater/strings';

addStrings({
  pastPurchasesLoadFailed: 'We couldn’t load your past purchases',
  pastPurchasesOutdated: 'This may be out of date.',
  pastPurchasesNone: 'No past purchases yet',
});
