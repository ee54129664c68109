import { ACCOUNT_ICONS } from './families/accountIcons';
import { APP_REVIEW_ICONS } from './families/appReviewIcons';
import { BILLS_ICONS } from './families/billsIcons';
import { CARD_ICONS } from './families/cardIcons';
import { CASH_CONTROL_ICONS } from './families/cashControlIcons';
import { CREDIT_BUILDER_ICONS } from './families/creditBuilderIcons';
import { CREWLINE_ICONS } from './families/crewlineIcons';
import { CRYPTO_ICONS } from './families/cryptoIcons';
import { GENERIC_ICONS } from './families/genericIcons';
import { GOALS_ICONS } from './families/goalsIcons';
import { GRAPHS_ICONS } from './families/graphsIcons';
import { MICRO_ICONS } from './families/microIcons';
import { MONEY_MOVEMENT_ICONS } from './families/moneyMovementIcons';
import { PRODUCT_ICONS } from './families/productIcons';
import { TAB_BAR_ICONS } from './families/tabBarIcons';
import { TITLE_BAR_ICONS } from './families/titleBarIcons';
import { TRANSACTION_ICONS } from './families/transactionIcons';
import { UTILITY_ICONS } from './families/utilityIcons';
import { WALLET_ICONS } from './families/walletIcons';

/** Every icon by name: the family's word, then its own. */
export const ICONS = {
  ...ACCOUNT_ICONS,
  ...APP_REVIEW_ICONS,
  ...BILLS_ICONS,
  ...CARD_ICONS,
  ...CASH_CONTROL_ICONS,
  ...CREDIT_BUILDER_ICONS,
  ...CRYPTO_ICONS,
  ...GENERIC_ICONS,
  ...GOALS_ICONS,
  ...GRAPHS_ICONS,
  ...MICRO_ICONS,
  ...MONEY_MOVEMENT_ICONS,
  ...PRODUCT_ICONS,
  ...CREWLINE_ICONS,
  ...TAB_BAR_ICONS,
  ...TITLE_BAR_ICONS,
  ...TRANSACTION_ICONS,
  ...UTILITY_ICONS,
  ...WALLET_ICONS,
};

export type IconName = keyof typeof ICONS;
