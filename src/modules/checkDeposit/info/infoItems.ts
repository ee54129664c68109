/*
 * Turns the bank's limits, and a fixed set of photo tips, into the labelled rows of the info page.
 */
import type { IconName } from 'vantu-ui/icons/icons';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcLimitDetail } from '@/domain/checkDeposit/endpoints';
import '../strings';

type InfoItem = { label: string; secondaryLabel?: string; icon: IconName };

/**
 * The keys are plain strings so that a lookup with an unknown kind compiles, while satisfies still
 * checks that each key listed here is a known one. Both daily kinds share a text.
 */
const LIMIT_TYPE_TEXTS = new Map<string, string>([
  ['CalendarDaily', 'remoteCheckDepositDailyLimitText'],
  ['BusinessDaily', 'remoteCheckDepositDailyLimitText'],
  ['Weekly', 'remoteCheckDepositWeeklyLimitText'],
  ['Monthly', 'remoteCheckDepositMonthlyLimitText'],
] satisfies [RdcLimitDetail['type'], string][]);

/** The bank may name limits that the app doesn't know yet. */
const getLimitTypeText = (type: string): string =>
  templateTs1(LIMIT_TYPE_TEXTS.get(type) ?? 'remoteCheckDepositOtherLimitText') ?? '';

/**
 * Keeps the bank's order. A weekly limit of 2500 becomes "Weekly limit: $2,500.00", and undefined
 * gives an empty list.
 */
export const getLimitsData = (limits: RdcLimitDetail[] = []): InfoItem[] =>
  limits.map(({ type, current }) => {
    // Opens the label, hence the capital letter added below. An empty text stays empty, as charAt
    // and slice both accept it.
    const limitType = getLimitTypeText(type);
    return {
      label: templateTs1('remoteCheckDepositLimitItem', {
        limitType: limitType.charAt(0).toUpperCase() + limitType.slice(1),
        limitAmount: toCurrencyFormat(current),
      }),
      icon: 'GenericCheckCircle',
    };
  });

/**
 * A function rather than a constant, so the texts are looked up when the page asks for them and
 * not while the module loads.
 */
export const photoTipsData = (): InfoItem[] => [
  { label: templateTs1('photoTipsSheetGoodLight'), icon: 'GenericContrast' },
  { label: templateTs1('photoTipsSheetRecentCheck'), icon: 'GenericCalendar' },
  {
    label: templateTs1('photoTipsSheetEndorseChecksLabel'),
    secondaryLabel: templateTs1('photoTipsSheetEndorseChecksSecondaryLabel'),
    icon: 'GenericEndorse',
  },
];
