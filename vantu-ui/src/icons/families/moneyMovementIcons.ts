import apple from 'lucide/dist/esm/icons/apple.mjs';
import arrowDownLeft from 'lucide/dist/esm/icons/arrow-down-left.mjs';
import arrowUpRight from 'lucide/dist/esm/icons/arrow-up-right.mjs';
import briefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs';
import circleArrowUp from 'lucide/dist/esm/icons/circle-arrow-up.mjs';
import globe from 'lucide/dist/esm/icons/globe.mjs';
import handCoins from 'lucide/dist/esm/icons/hand-coins.mjs';
import landmark from 'lucide/dist/esm/icons/landmark.mjs';
import repeat from 'lucide/dist/esm/icons/repeat.mjs';
import { letterGMark } from '../brandMarks';
import { drawing, solid } from '../drawing';

export const MONEY_MOVEMENT_ICONS = {
  MoneyMovementBank: drawing(landmark),
  MoneyMovementCashBack: drawing(handCoins),
  MoneyMovementDirectDeposit: drawing(briefcaseBusiness),
  MoneyMovementGlobal: drawing(globe),
  MoneyMovementMoneyIn: drawing(arrowDownLeft),
  MoneyMovementMoneyOut: drawing(arrowUpRight),
  MoneyMovementRecurring: drawing(repeat),
  MoneyMovementRoundUp: drawing(circleArrowUp),
  MoneyMovementsApplePay: solid(apple),
  MoneyMovementsGooglePay: drawing(letterGMark),
};
