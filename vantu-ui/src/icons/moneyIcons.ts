import apple from 'lucide/dist/esm/icons/apple.mjs';
import arrowDownLeft from 'lucide/dist/esm/icons/arrow-down-left.mjs';
import arrowUpRight from 'lucide/dist/esm/icons/arrow-up-right.mjs';
import banknote from 'lucide/dist/esm/icons/banknote.mjs';
import bitcoin from 'lucide/dist/esm/icons/bitcoin.mjs';
import briefcaseBusiness from 'lucide/dist/esm/icons/briefcase-business.mjs';
import car from 'lucide/dist/esm/icons/car.mjs';
import circleArrowUp from 'lucide/dist/esm/icons/circle-arrow-up.mjs';
import clapperboard from 'lucide/dist/esm/icons/clapperboard.mjs';
import coins from 'lucide/dist/esm/icons/coins.mjs';
import creditCard from 'lucide/dist/esm/icons/credit-card.mjs';
import creditCardX from 'lucide/dist/esm/icons/credit-card-x.mjs';
import droplet from 'lucide/dist/esm/icons/droplet.mjs';
import globe from 'lucide/dist/esm/icons/globe.mjs';
import handCoins from 'lucide/dist/esm/icons/hand-coins.mjs';
import heartPulse from 'lucide/dist/esm/icons/heart-pulse.mjs';
import hexagon from 'lucide/dist/esm/icons/hexagon.mjs';
import landmark from 'lucide/dist/esm/icons/landmark.mjs';
import numbers from 'lucide/dist/esm/icons/numbers.mjs';
import plane from 'lucide/dist/esm/icons/plane.mjs';
import receiptText from 'lucide/dist/esm/icons/receipt-text.mjs';
import rectangleEllipsis from 'lucide/dist/esm/icons/rectangle-ellipsis.mjs';
import repeat from 'lucide/dist/esm/icons/repeat.mjs';
import shieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import shieldExclamationPoint from 'lucide/dist/esm/icons/shield-exclamation-point.mjs';
import shoppingBag from 'lucide/dist/esm/icons/shopping-bag.mjs';
import snowflake from 'lucide/dist/esm/icons/snowflake.mjs';
import umbrella from 'lucide/dist/esm/icons/umbrella.mjs';
import utensils from 'lucide/dist/esm/icons/utensils.mjs';
import wifi from 'lucide/dist/esm/icons/wifi.mjs';
import wrench from 'lucide/dist/esm/icons/wrench.mjs';
import zap from 'lucide/dist/esm/icons/zap.mjs';
import { ethereumMark, letterGMark, tamloTile } from './brandMarks';
import { drawing, solid } from './drawing';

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

export const TRANSACTION_ICONS = {
  TransactionAutoTransport: drawing(car),
  TransactionBills: drawing(receiptText),
  TransactionEntertainment: drawing(clapperboard),
  TransactionFood: drawing(utensils),
  TransactionHealth: drawing(heartPulse),
  TransactionPaycheck: drawing(banknote),
  TransactionServices: drawing(wrench),
  TransactionShopping: drawing(shoppingBag),
  TransactionTravel: drawing(plane),
};

export const CARD_ICONS = {
  CardCard: drawing(creditCard),
  CardCardNumber: drawing(numbers),
  CardCardPin: drawing(rectangleEllipsis),
  CardDamagedCard: drawing(creditCardX),
  CardFreeze: drawing(snowflake),
  CardLostStolen: drawing(shieldExclamationPoint),
  CardOverdraft: drawing(shieldCheck),
};

export const BILLS_ICONS = {
  BillsElectric: drawing(zap),
  BillsInsurance: drawing(umbrella),
  BillsWater: drawing(droplet),
  BillsWifi: drawing(wifi),
};

export const CRYPTO_ICONS = {
  CryptoBitcoinLogo: drawing(bitcoin),
  CryptoCoinSet: drawing(coins),
  CryptoEthereumLogo: drawing(ethereumMark),
  CryptoGeneric: drawing(hexagon),
};

export const WALLET_ICONS = {
  WalletTamloLogoTile: drawing(tamloTile),
};
