import chevronDown from 'lucide/dist/esm/icons/chevron-down.mjs';
import chevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs';
import chevronRight from 'lucide/dist/esm/icons/chevron-right.mjs';
import chevronUp from 'lucide/dist/esm/icons/chevron-up.mjs';
import plus from 'lucide/dist/esm/icons/plus.mjs';
import { bold, drawing, thin } from '../drawing';

export const UTILITY_ICONS = {
  UtilityCellChevronDown: bold(chevronDown),
  UtilityCellChevronLeft: bold(chevronLeft),
  UtilityCellChevronRight: bold(chevronRight),
  UtilityCellChevronUp: bold(chevronUp),
  UtilityProductPlusBold: bold(plus),
  UtilityProductPlusMedium: drawing(plus),
  UtilityProductPlusRegular: thin(plus),
};
