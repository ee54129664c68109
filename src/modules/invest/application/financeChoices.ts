import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

export type Choice = { key: string; value: string };

/** In dollars, from the lowest range to the highest. */
const BOUNDS = [0, 25_000, 50_000, 100_000, 200_000, 500_000, 1_000_000];

/** What customers earn in a year, and what they own. */
export const MONEY_RANGES: Choice[] = BOUNDS.map((from, index) => {
  const next = BOUNDS[index + 1];
  const show = (amount: number) => toCurrencyFormat(amount, false);
  if (next === undefined) {
    return { key: `${from}+`, value: templateTs1('investRangeOver', { from: show(from) }) };
  }
  const last = next - 1;
  return {
    key: `${from}-${last}`,
    value:
      from === 0
        ? templateTs1('investRangeUnder', { to: show(next) })
        : templateTs1('investRangeBetween', { from: show(from), to: show(last) }),
  };
});

const OCCUPATIONS = {
  ARTS: templateTs1('investOccupationArts'),
  BUSINESS: templateTs1('investOccupationBusiness'),
  CONSTRUCTION: templateTs1('investOccupationConstruction'),
  EDUCATION: templateTs1('investOccupationEducation'),
  ENGINEERING: templateTs1('investOccupationEngineering'),
  FARMING: templateTs1('investOccupationFarming'),
  FOOD: templateTs1('investOccupationFood'),
  HEALTH: templateTs1('investOccupationHealth'),
  LEGAL: templateTs1('investOccupationLegal'),
  MAINTENANCE: templateTs1('investOccupationMaintenance'),
  MANAGEMENT: templateTs1('investOccupationManagement'),
  MANUFACTURING: templateTs1('investOccupationManufacturing'),
  MILITARY: templateTs1('investOccupationMilitary'),
  OFFICE: templateTs1('investOccupationOffice'),
  PERSONAL_CARE: templateTs1('investOccupationCare'),
  PUBLIC_SERVICE: templateTs1('investOccupationPublic'),
  SALES: templateTs1('investOccupationSales'),
  TECHNOLOGY: templateTs1('investOccupationTechnology'),
  TRANSPORT: templateTs1('investOccupationTransport'),
  OTHER: templateTs1('investOccupationOther'),
};

export const OCCUPATION_CHOICES: Choice[] = Object.entries(OCCUPATIONS).map(([key, value]) => ({
  key,
  value,
}));

const WITHOUT_EMPLOYER = ['STUDENT', 'RETIRED', 'UNEMPLOYED'];

/** Whether the customer has work to tell of. */
export const hasWork = (employment_status = ''): boolean =>
  Boolean(employment_status) && !WITHOUT_EMPLOYER.includes(employment_status);
