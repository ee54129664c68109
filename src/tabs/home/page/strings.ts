import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // The logo shows in its place.
  homeTitle: 'Home',
  homeLaterSections: 'The rest of this page',
  homeNoProductsHeader: 'Nothing here yet',
  homeNoProductsBody: 'Your accounts will show here.',
});
