import { addStrings } from '@/core/strings/stringTable';

addStrings({
  noPlaceFoundTitle: 'Nothing found',
  noPlaceFoundText: 'Check the spelling. Not every place is offered yet.',
});
