import arrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right.mjs';
import arrowUpDown from 'lucide/dist/esm/icons/arrow-up-down.mjs';
import award from 'lucide/dist/esm/icons/award.mjs';
import badgeCheck from 'lucide/dist/esm/icons/badge-check.mjs';
import banknoteArrowDown from 'lucide/dist/esm/icons/banknote-arrow-down.mjs';
import banknoteArrowUp from 'lucide/dist/esm/icons/banknote-arrow-up.mjs';
import barcode from 'lucide/dist/esm/icons/barcode.mjs';
import briefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs';
import calendarClock from 'lucide/dist/esm/icons/calendar-clock.mjs';
import calendarDays from 'lucide/dist/esm/icons/calendar-days.mjs';
import chartCandlestick from 'lucide/dist/esm/icons/chart-candlestick.mjs';
import chartColumnIncreasing from 'lucide/dist/esm/icons/chart-column-increasing.mjs';
import check from 'lucide/dist/esm/icons/check.mjs';
import checkLine from 'lucide/dist/esm/icons/check-line.mjs';
import circle from 'lucide/dist/esm/icons/circle.mjs';
import circleCheck from 'lucide/dist/esm/icons/circle-check.mjs';
import circlePlus from 'lucide/dist/esm/icons/circle-plus.mjs';
import cloudRain from 'lucide/dist/esm/icons/cloud-rain.mjs';
import dollarSign from 'lucide/dist/esm/icons/dollar-sign.mjs';
import flame from 'lucide/dist/esm/icons/flame.mjs';
import footprints from 'lucide/dist/esm/icons/footprints.mjs';
import gauge from 'lucide/dist/esm/icons/gauge.mjs';
import gift from 'lucide/dist/esm/icons/gift.mjs';
import globe from 'lucide/dist/esm/icons/globe.mjs';
import graduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs';
import handCoins from 'lucide/dist/esm/icons/hand-coins.mjs';
import house from 'lucide/dist/esm/icons/house.mjs';
import landmark from 'lucide/dist/esm/icons/landmark.mjs';
import link from 'lucide/dist/esm/icons/link.mjs';
import mail from 'lucide/dist/esm/icons/mail.mjs';
import mapPin from 'lucide/dist/esm/icons/map-pin.mjs';
import medal from 'lucide/dist/esm/icons/medal.mjs';
import monitorSmartphone from 'lucide/dist/esm/icons/monitor-smartphone.mjs';
import partyPopper from 'lucide/dist/esm/icons/party-popper.mjs';
import person from 'lucide/dist/esm/icons/person.mjs';
import receiptText from 'lucide/dist/esm/icons/receipt-text.mjs';
import repeat from 'lucide/dist/esm/icons/repeat.mjs';
import scanText from 'lucide/dist/esm/icons/scan-text.mjs';
import send from 'lucide/dist/esm/icons/send.mjs';
import shoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import target from 'lucide/dist/esm/icons/target.mjs';
import treePalm from 'lucide/dist/esm/icons/tree-palm.mjs';
import trendingUp from 'lucide/dist/esm/icons/trending-up.mjs';
import utensils from 'lucide/dist/esm/icons/utensils.mjs';
import wrench from 'lucide/dist/esm/icons/wrench.mjs';
import { fennixMark } from './brandMarks';
import { bold, drawing } from './drawing';
import { tamloMark } from './wordmarks';

export const PRODUCT_ICONS = {
  ProductCashAdvance: drawing(handCoins),
  ProductCreditBuilder: drawing(chartColumnIncreasing),
  ProductInvest: drawing(chartCandlestick),
  ProductPayLater: drawing(calendarDays),
  ProductVantuCashAltVtwo: bold(tamloMark.shapes),
};

export const CASH_CONTROL_ICONS = {
  CashControlAddMoney: drawing(circlePlus),
  CashControlBillPay: drawing(receiptText),
  CashControlCheckDeposit: drawing(scanText),
  CashControlDepositCash: drawing(banknoteArrowDown),
  CashControlDirectDeposit: drawing(briefcaseBusiness),
  CashControlFabArrows: drawing(arrowUpDown),
  CashControlFabLogo: bold(tamloMark.shapes),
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

export const CREDIT_BUILDER_ICONS = {
  CreditBuilderCalendar: drawing(calendarClock),
  CreditBuilderCheck: drawing(circleCheck),
  CreditBuilderCircle: drawing(circle),
  CreditBuilderComplete: drawing(badgeCheck),
  CreditBuilderCompleteLine: drawing(checkLine),
  CreditBuilderCreditMonitor: drawing(gauge),
  CreditBuilderFire: drawing(flame),
  CreditBuilderIncrease: drawing(trendingUp),
  CreditBuilderMedal: drawing(medal),
  CreditBuilderMedalLine: drawing(award),
  CreditBuilderPopper: drawing(partyPopper),
  CreditBuilderStand: drawing(person),
  CreditBuilderWalk: drawing(footprints),
};

export const GOALS_ICONS = {
  GoalsCelebrate: drawing(partyPopper),
  GoalsDinner: drawing(utensils),
  GoalsElectronics: drawing(monitorSmartphone),
  GoalsGift: drawing(gift),
  GoalsHome: drawing(house),
  GoalsRainyDay: drawing(cloudRain),
  GoalsSchool: drawing(graduationCap),
  GoalsServices: drawing(wrench),
  GoalsShopping: drawing(shoppingBag),
  GoalsTarget: drawing(target),
  GoalsVacation: drawing(treePalm),
};

export const CREWLINE_ICONS = {
  CrewlineBankIcon: drawing(landmark),
  CrewlineBarcodeIcon: drawing(barcode),
  CrewlineCheckmark: drawing(check),
  CrewlineDollarSignIcon: drawing(dollarSign),
};
