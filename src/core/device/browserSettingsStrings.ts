import { addStrings } from '@/core/strings/stringTable';

addStrings({
  browserSettingsDirections:
    'Open the site settings beside your browser’s address bar, give the permission there, and try again.',
});
