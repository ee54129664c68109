import check from 'lucide/dist/esm/icons/check.mjs';
import packageBox from 'lucide/dist/esm/icons/package.mjs';
import paperclip from 'lucide/dist/esm/icons/paperclip.mjs';
import truck from 'lucide/dist/esm/icons/truck.mjs';
import { drawing } from '../drawing';

export const MICRO_ICONS = {
  MicroAttachment: drawing(paperclip),
  MicroBox: drawing(packageBox),
  MicroCheck: drawing(check),
  MicroTruck: drawing(truck),
};
