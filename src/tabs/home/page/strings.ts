import { addStrings } from '@/core/strings/stringTable';

addStrings({
  homeNoProductsHeader: 'Nothing here yet',
  homeNoProductsBody: 'Your accounts will show here.',
});
