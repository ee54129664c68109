import arrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right.mjs';
import arrowUpDown from 'lucide/dist/esm/icons/arrow-up-down.mjs';
import banknoteArrowDown from 'lucide/dist/esm/icons/banknote-arrow-down.mjs';
import banknoteArrowUp from 'lucide/dist/esm/icons/banknote-arrow-up.mjs';
import briefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs';
import circlePlus from 'lucide/dist/esm/icons/circle-plus.mjs';
import flame from 'lucide/dist/esm/icons/flame.mjs';
import globe from 'lucide/dist/esm/icons/globe.mjs';
import link from 'lucide/dist/esm/icons/link.mjs';
import mail from 'lucide/dist/esm/icons/mail.mjs';
import mapPin from 'lucide/dist/esm/icons/map-pin.mjs';
import receiptText from 'lucide/dist/esm/icons/receipt-text.mjs';
import repeat from 'lucide/dist/esm/icons/repeat.mjs';
import scanText from 'lucide/dist/esm/icons/scan-text.mjs';
import send from 'lucide/dist/esm/icons/send.mjs';
import { fennixMark, vantuMark } from '../brandMarks';
import { bold, drawing } from '../drawing';

export const CASH_CONTROL_ICONS = {
  CashControlAddMoney: drawing(circlePlus),
  CashControlBillPay: drawing(receiptText),
  CashControlCheckDeposit: drawing(scanText),
  CashControlDepositCash: drawing(banknoteArrowDown),
  CashControlDirectDeposit: drawing(briefcaseBusiness),
  CashControlFabArrows: drawing(arrowUpDown),
  CashControlFabLogo: bold(vantuMark),
  CashControlFindAtm: drawing(mapPin),
  CashControlGlobalTransfer: drawing(globe),
  CashControlFennix: drawing(fennixMark),
  CashControlLinkedAccount: drawing(link),
  CashControlMailCheck: drawing(mail),
  CashControlVantuToVantu: drawing(send),
  CashControlPointsFire: drawing(flame),
  CashControlRecurring: drawing(repeat),
  CashControlTransfer: drawing(arrowLeftRight),
  CashControlWithdrawCash: drawing(banknoteArrowUp),
};
