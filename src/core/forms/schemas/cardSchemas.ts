import * as v from 'valibot';
import { check, required, text } from './checks';

const MONTH_AND_YEAR = /^(0[1-9]|1[0-2])\/\d{2}$/;

const hasLength = (length: number) => check('length', (value) => value.length === length);

/** Fields for a form of the screen's own. A date in the past passes: only the form is checked. */
export const cardExpirationDateSchema = {
  cardExpirationDate: v.pipe(
    text,
    hasLength(5),
    required(),
    check('cardExpirationDate-test', (value) => MONTH_AND_YEAR.test(value)),
  ),
};

export const cardLastFourSchema = (lastFour: string) => ({
  cardLastFour: v.pipe(
    text,
    hasLength(4),
    required(),
    check('cardLastFour-test', (value) => value === lastFour),
  ),
});
