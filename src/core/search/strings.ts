import { addStrings } from '@/core/strings/stringTable';

// For the screen reader, after a search or a filter.
addStrings({
  searchFoundOne: 'Showing 1 result',
  searchFoundMany: 'Showing ${count} results',
});
