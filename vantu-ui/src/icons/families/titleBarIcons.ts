import rectangleEllipsis from 'lucide/dist/esm/icons/rectangle-ellipsis.mjs';
import scanQrCode from 'lucide/dist/esm/icons/scan-qr-code.mjs';
import settings from 'lucide/dist/esm/icons/settings.mjs';
import { drawing } from '../drawing';

export const TITLE_BAR_ICONS = {
  TitleBarCardPin: drawing(rectangleEllipsis),
  TitleBarScanQr: drawing(scanQrCode),
  TitleBarSettings: drawing(settings),
};
