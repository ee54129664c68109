import calendarDays from 'lucide/dist/esm/icons/calendar-days.mjs';
import chartCandlestick from 'lucide/dist/esm/icons/chart-candlestick.mjs';
import chartColumnIncreasing from 'lucide/dist/esm/icons/chart-column-increasing.mjs';
import handCoins from 'lucide/dist/esm/icons/hand-coins.mjs';
import { vantuMark } from '../brandMarks';
import { bold, drawing } from '../drawing';

export const PRODUCT_ICONS = {
  ProductCashAdvance: drawing(handCoins),
  ProductCreditBuilder: drawing(chartColumnIncreasing),
  ProductInvest: drawing(chartCandlestick),
  ProductPayLater: drawing(calendarDays),
  ProductVantuCashAltVtwo: bold(vantuMark),
};
