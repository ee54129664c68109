import { addStrings } from '@/core/strings/stringTable';

addStrings({
  discoverScreenTitle: 'Discover',
});
