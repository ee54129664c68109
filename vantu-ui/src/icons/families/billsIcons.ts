import droplet from 'lucide/dist/esm/icons/droplet.mjs';
import umbrella from 'lucide/dist/esm/icons/umbrella.mjs';
import wifi from 'lucide/dist/esm/icons/wifi.mjs';
import zap from 'lucide/dist/esm/icons/zap.mjs';
import { drawing } from '../drawing';

export const BILLS_ICONS = {
  BillsElectric: drawing(zap),
  BillsInsurance: drawing(umbrella),
  BillsWater: drawing(droplet),
  BillsWifi: drawing(wifi),
};
