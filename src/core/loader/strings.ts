import { addStrings } from '@/core/strings/stringTable';

addStrings({
  screenLoading: 'Loading',
  screenLoaded: 'Loaded',
});
