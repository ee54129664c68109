import { addStrings } from '@/core/strings/stringTable';

addStrings({
  openSettings: 'Open settings',
});
