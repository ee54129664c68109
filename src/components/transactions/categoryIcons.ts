import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';

export type CategoryIcon = { name: IconName; testID: string };

const ICONS: (CategoryIcon & { categories: string[] })[] = [
  { name: 'CashControlCheckDeposit', testID: 'transaction-check-icon', categories: ['Check'] },
  {
    name: 'TransactionFood',
    testID: 'transaction-food-icon',
    categories: ['Restaurants', 'Food & Dining', 'Coffee Shops', 'Fast Food', 'Alcohol & Bars'],
  },
  {
    name: 'TransactionShopping',
    testID: 'transaction-shopping-icon',
    categories: [
      'Shopping',
      'Toys',
      'Sporting Goods',
      'Clothing',
      'Electronics & Software',
      'Groceries',
      'Office Supplies',
      'Books & Supplies',
      'Pet Food & Supplies',
      'Baby Supplies',
    ],
  },
  {
    name: 'TransactionTravel',
    testID: 'transaction-travel-icon',
    categories: ['Air Travel', 'Travel', 'Vacation', 'Hotel'],
  },
  {
    name: 'TransactionEntertainment',
    testID: 'transaction-entertainment-icon',
    categories: [
      'Amusement',
      'Entertainment',
      'Music',
      'Movies & DVDS',
      'Sports',
      'Arts',
      'Hobbies',
      'Newspapers & Magazines',
      'Books',
      'Kids Activities',
      'Allowance',
      'Gift',
      'Charity',
      'Gifts & Donations',
    ],
  },
  { name: 'GenericGas', testID: 'transaction-gas-icon', categories: ['Gas'] },
  {
    name: 'TransactionAutoTransport',
    testID: 'transaction-transportation-icon',
    categories: ['Rental Car & Taxi', 'Parking', 'Auto & Transport', 'Public Transportation'],
  },
  {
    name: 'TransactionHealth',
    testID: 'transaction-health-icon',
    categories: [
      'Eyecare',
      'Doctor',
      'Pharmacy',
      'Veterinary',
      'Dentist',
      'Gym',
      'Health & Fitness',
      'Hair',
      'Spa & Massage',
      'Personal Care',
    ],
  },
  {
    name: 'TransactionBills',
    testID: 'transaction-bills-icon',
    categories: [
      'Utilities',
      'Bills & Utilities',
      'Mobile Phone',
      'Television',
      'Home Phone',
      'Internet',
      'Home Insurance',
      'Life Insurance',
      'Auto Insurance',
      'Health Insurance',
      'Tuition',
      'Taxes',
      'Federal Tax',
      'State Tax',
      'Property Tax',
      'Auto Payment',
      'Mortgage & Rent',
      'Credit Card Payment',
      'Student Loan',
      'Child Support',
      'Service Fee',
      'Fees & Charges',
      'Finance Charge',
    ],
  },
  {
    name: 'TransactionServices',
    testID: 'transaction-services-icon',
    categories: [
      'Home',
      'Home Services',
      'Home Supplies',
      'Home Improvement',
      'Furnishings',
      'Lawn & Garden',
      'Service & Parts',
      'Printing',
      'Shipping',
      'Laundry',
      'Business Services',
      'Legal',
      'Cash',
      'Investments',
      'Financial',
      'Financial Advisor',
      'Fraud Protection',
      'Domain Names',
      'Hosting',
      'Advertising',
      'Babysitter & Daycare',
      'Education',
      'Pets',
      'Kids',
    ],
  },
  {
    name: 'MoneyMovementMoneyOut',
    testID: 'transaction-money-out-icon',
    categories: ['Barcode Cash Withdrawal'],
  },
  // What paying with the wallet gave back.
  { name: 'GenericScanQr', testID: 'transaction-qr-scan-icon', categories: ['TamloCashback'] },
];

const DEFAULT_ICON: CategoryIcon = {
  name: 'GenericChecking',
  testID: 'transaction-generic-checking-icon',
};

const BY_CATEGORY = new Map(
  ICONS.flatMap(({ name, testID, categories }) =>
    categories.map((category) => [category, { name, testID }] as const),
  ),
);

/** The icon of what a merchant sells, as the back end names it. */
export const getMerchantCategoryIconName = (category: string | undefined): CategoryIcon =>
  BY_CATEGORY.get(category ?? '') ?? DEFAULT_ICON;

export type IconColors = { wellColor: ColorKey; color: ColorKey };

/** The well's colour, then the icon's. */
const COLORS: { [Name in IconName]?: readonly [ColorKey, ColorKey] } = {
  CashControlBillPay: ['accentAMid', 'slateDark'],
  GenericWarningCircle: ['accentELight', 'accentEDark'],
  GenericGas: ['accentC', 'accentCDark'],
  TransactionAutoTransport: ['accentC', 'accentCDark'],
  TransactionBills: ['slate', 'slateDark'],
  TransactionEntertainment: ['accentF', 'accentFDark'],
  TransactionFood: ['accentH', 'accentHDark'],
  TransactionHealth: ['accentB', 'accentBDark'],
  TransactionPaycheck: ['accentA', 'accentAExtraDark'],
  TransactionServices: ['accentI', 'accentIDark'],
  TransactionShopping: ['accentD', 'accentDDark'],
  TransactionTravel: ['accentCLight', 'accentCDark'],
};

const PENDING_COLORS: IconColors = { wellColor: 'borderSecondary', color: 'contentSecondary' };
const DEFAULT_COLORS: IconColors = { wellColor: 'accentA', color: 'accentAExtraDark' };

/** Inverted, an icon stands on the page itself and takes the well's colour. */
export function getCategoryIconColors(
  name: IconName,
  variant: TransactionVariant,
  inverted = false,
): IconColors {
  if (variant === 'pending') return PENDING_COLORS;
  const [light, dark] = COLORS[name] ?? [];
  if (!light || !dark) return DEFAULT_COLORS;
  return inverted ? { wellColor: dark, color: light } : { wellColor: light, color: dark };
}
