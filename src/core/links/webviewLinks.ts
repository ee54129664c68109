import { config } from '@/core/settings/config';

/** Pages that show inside the app; each entry admits what lies below it. */
export const WEBVIEW_LINKS = [`${config.VANTU_WEB_URL}/disputes`];
