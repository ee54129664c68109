import { templateTs1 } from '@/core/strings/templateTs1';
import './browserSettingsStrings';

/** No page may open the browser's settings, so the customer is told the way. */
export const openAppSettings = (): void => window.alert(templateTs1('browserSettingsDirections'));
