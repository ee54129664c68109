import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';

addStrings({
  browserSettingsDirections:
    'Open the site settings next to your browser’s address bar, allow it there, and try again.',
});

/** No page may open the browser's settings, so the customer is told the way. */
export const openAppSettings = (_onFailure?: (error: unknown) => void): void =>
  window.alert(templateTs1('browserSettingsDirections'));
