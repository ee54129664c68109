/*
 * Turns an icon name and a transaction variant into the pair of colours for a well and the glyph
 * in it. The table covers only some icons, and any other name ends in the default pair.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';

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

const PENDING: IconColors = { wellColor: 'borderSecondary', color: 'contentSecondary' };
const DEFAULT: IconColors = { wellColor: 'accentA', color: 'accentAExtraDark' };

/** Inverted, an icon stands on the page itself and takes the well's colour. */
export function getCategoryIconColors(
  name: IconName,
  variant: TransactionVariant,
  inverted = false,
): IconColors {
  // Comes before the lookup, so a pending row looks the same whatever its category and whether
  // inverted or not.
  if (variant === 'pending') return PENDING;
  const [light, dark] = COLORS[name] ?? [];
  // A name without an entry destructures an empty array, which leaves both colours undefined.
  if (!light || !dark) return DEFAULT;
  // TransactionFood gives an accentHDark glyph on an accentH well; inverted, the glyph itself is
  // accentH.
  return inverted ? { wellColor: dark, color: light } : { wellColor: light, color: dark };
}
