/*
 * Maps an item id to the icon and texts of its menu row. A table holds string keys, and
 * getCardItemDetails translates them on each call. Two items depart from the table: one lists
 * companies in place of a text, and the other has a number of days filled in according to the
 * customer.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import '@/domain/banking/availability/strings';
import '../strings';

export type CardItemDetails = {
  /**
   * Already translated, unlike the header in Look.
   */
  header: string;
  /** A text, or the companies that the item is about. */
  subheader?: string | readonly LogoName[];
  iconName: IconName;
};

/**
 * The order matters, as the entries are read by position. header and subheader are string keys,
 * not texts.
 */
type Look = [iconName: IconName, header: string, subheader?: string];

/**
 * Shared by two items that look the same. isListed lets only one of them through for a given
 * customer, so the menu does not show both.
 */
const TRANSFER: Look = [
  'CashControlTransfer',
  'cashControlV2MoveMoneyHeader',
  'cashControlV2MoveMoneySubheader',
];

/**
 * Partial because not each id has a row: the send-money ids are absent and draw their looks from
 * PROMO_ITEMS. An id added to a menu section needs an entry here, or its row stays away.
 */
const LOOKS: Partial<Record<CashControlItemId, Look>> = {
  'add-money': [
    'CashControlAddMoney',
    'cashControlV2AddMoneyHeader',
    'cashControlV2AddMoneySubheader',
  ],
  'transfer-money': TRANSFER,
  'transfer-funds': TRANSFER,
  'barcode-deposit-cash': [
    'CashControlDepositCash',
    'cashControlV2DepositCashHeader',
    'cashControlV2DepositCashSubheader',
  ],
  'barcode-withdraw-cash': [
    'CashControlWithdrawCash',
    'cashControlV2GetCashHeader',
    'cashControlV2GetCashSubheader',
  ],
  'find-atm': ['CashControlFindAtm', 'cashControlV2FindAtmHeader', 'cashControlV2FindAtmSubheader'],
  'rdc-deposit-check': [
    'CashControlCheckDeposit',
    'cashControlV2DepositChecksHeader',
    'cashControlV2DepositChecksSubheader',
  ],
  'mail-a-check': [
    'CashControlMailCheck',
    'cashControlV2MailACheckHeader',
    'cashControlV2MailACheckSubheader',
  ],
  'direct-deposit': ['CashControlDirectDeposit', 'cashControlV2DirectDepositHeader'],
  'vantu-crewline-fennix-deposit': [
    'CashControlFennix',
    'cashControlV2FennixHeader',
    'cashControlV2FennixSubheader',
  ],
  'bill-pay': ['CashControlBillPay', 'cashControlV2BillPayHeader', 'cashControlV2BillPaySubheader'],
  'payment-switch': ['CashControlRecurring', 'cashControlV2PaymentSwitchHeader'],
  'linked-accounts': [
    'CashControlLinkedAccount',
    'cashControlV2LinkedAccountsHeader',
    'cashControlV2LinkedAccountsSubheader',
  ],
  'recurring-transfers': [
    'CashControlRecurring',
    'cashControlV2RecurringTransfersHeader',
    'cashControlV2RecurringTransfersSubheader',
  ],
};

/** What a row of the menu says; nothing for an item that has no row. */
export function getCardItemDetails(
  id: CashControlItemId,
  isGrovaneAssociate: boolean,
): CardItemDetails | undefined {
  // An unknown id falls back to an empty list, so all three names are undefined and the next line
  // returns nothing.
  const [iconName, header, subheader] = LOOKS[id] ?? [];
  if (!iconName || !header) return undefined;
  const texts = { iconName, header: templateTs1(header) ?? '' };
  // This id and the next have no subheader in the table because theirs is made here.
  if (id === 'payment-switch') return { ...texts, subheader: LOGO_NAMES };
  if (id === 'direct-deposit') {
    return { ...texts, subheader: getCashControlDirectDepositSubheader(isGrovaneAssociate) };
  }
  // Without a subheader key this stays undefined and the translation is not attempted.
  return { ...texts, subheader: subheader && templateTs1(subheader) };
}

/** By so many days a paycheck arrives earlier. */
const GROVANE_ASSOCIATE_EARLY_PAY_DAYS = 3;
const NON_GROVANE_ASSOCIATE_EARLY_PAY_DAYS = 2;

/**
 * Fills the days in as a string: "3" for an associate, "2" for others.
 */
const getCashControlDirectDepositSubheader = (isGrovaneAssociate: boolean): string =>
  templateTs1('cashControlV2DirectDepositSubheader', {
    earlyDirectDepositDays: String(
      isGrovaneAssociate ? GROVANE_ASSOCIATE_EARLY_PAY_DAYS : NON_GROVANE_ASSOCIATE_EARLY_PAY_DAYS,
    ),
  });

/** Companies that customers can pay with their card, written as they write themselves. */
export const LOGOS = {
  CashControlDoorDashLogo: 'DoorDash',
  CashControlPayPalLogo: 'PayPal',
  CashControlUberLogo: 'Uber',
};

/**
 * Derived from the keys, so a company added to LOGOS is part of the type and of the list below
 * without further change.
 */
export type LogoName = keyof typeof LOGOS;

/**
 * Computed while the module loads, so it has to stand below LOGOS. The names appear in the order
 * in which LOGOS lists them.
 */
const LOGO_NAMES = Object.keys(LOGOS) as LogoName[];
