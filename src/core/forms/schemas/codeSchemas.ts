import * as v from 'valibot';
import { templateTs1 } from '@/core/strings/templateTs1';
import { check, matches, required, text } from './checks';
import {
  ACCOUNT_NUMBER,
  GENERIC_LAST_FOUR,
  PASSCODE,
  PASSWORDLESS,
  PHONE_NUMBER_LAST_FOUR,
  ROUTING_NUMBER,
  SSN_LAST_FOUR,
  TAX_ID_LAST_FOUR,
} from './patterns';
import './strings';

export const otpSchema = v.object({
  otp: v.pipe(text, required(' '), matches(PASSWORDLESS, templateTs1('passwordlessCodeErrorText'))),
});

export const passwordlessSchema = v.object({ passwordless: v.pipe(text, matches(PASSWORDLESS)) });
export const passcodeSchema = v.object({ passcode: v.pipe(text, matches(PASSCODE)) });

export const lastFourSchema = v.object({ lastFour: v.pipe(text, matches(GENERIC_LAST_FOUR)) });
export const ssnLastFourSchema = v.object({ ssnLastFour: v.pipe(text, matches(SSN_LAST_FOUR)) });
export const taxIdLastFourSchema = v.object({
  taxIdLastFour: v.pipe(text, matches(TAX_ID_LAST_FOUR)),
});
export const phoneNumberLastFourSchema = v.object({
  phoneNumberLastFour: v.pipe(text, matches(PHONE_NUMBER_LAST_FOUR)),
});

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

export const MAX_LENGTH_ACCOUNT_NUMBER = 17;

export const accountNumberSchema = v.object({
  accountNumber: v.pipe(text, matches(ACCOUNT_NUMBER), required()),
});

export const MAX_LENGTH_ROUTING_NUMBER = 9;

export const routingNumberSchema = v.object({
  routingNumber: v.pipe(text, matches(ROUTING_NUMBER), required()),
});
