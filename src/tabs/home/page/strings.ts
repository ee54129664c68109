import { addStrings } from '@/core/strings/stringTable';

addStrings({
  homeLaterSections: 'The rest of this page',
  homeNoProductsHeader: 'Nothing here yet',
  homeNoProductsBody: 'Your accounts will show here.',
});
