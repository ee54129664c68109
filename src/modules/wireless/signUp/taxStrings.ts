import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  wirelessTaxBreakdownBottomSheetHeader: 'Taxes and fees',
  wirelessTaxBreakdownTotalLabel: 'Total',
});
