import barcode from 'lucide/dist/esm/icons/barcode.mjs';
import check from 'lucide/dist/esm/icons/check.mjs';
import dollarSign from 'lucide/dist/esm/icons/dollar-sign.mjs';
import landmark from 'lucide/dist/esm/icons/landmark.mjs';
import { drawing } from '../drawing';

export const CREWLINE_ICONS = {
  CrewlineBankIcon: drawing(landmark),
  CrewlineBarcodeIcon: drawing(barcode),
  CrewlineCheckmark: drawing(check),
  CrewlineDollarSignIcon: drawing(dollarSign),
};
