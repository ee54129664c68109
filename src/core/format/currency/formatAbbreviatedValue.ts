import { roundToDecimals } from './roundToDecimals';
import { toFormatValuePattern } from './toFormatValuePattern';

const UNITS = ['', 'K', 'M', 'B', 'T'];

/** A large value in short: 1,234,567 is "1.23M". */
export function formatAbbreviatedValue({ val, isCurrency }: { val: number; isCurrency: boolean }) {
  let amount = Math.abs(val);
  let power = 0;
  while (roundToDecimals(amount, 2) >= 1000 && power < UNITS.length - 1) {
    amount /= 1000;
    power += 1;
  }
  const sign = val < 0 ? '-' : '';
  return `${sign}${isCurrency ? '$' : ''}${toFormatValuePattern(amount)}${UNITS[power]}`;
}
