import * as v from 'valibot';
import { PASSCODE, PASSWORDLESS } from '@/core/forms/patterns/patterns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { matches, required, text } from './checks';
import './schemaStrings';

export const otpSchema = v.object({
  otp: v.pipe(text, required(' '), matches(PASSWORDLESS, templateTs1('passwordlessCodeErrorText'))),
});

export const passwordlessSchema = v.object({ passwordless: v.pipe(text, matches(PASSWORDLESS)) });
export const passcodeSchema = v.object({ passcode: v.pipe(text, matches(PASSCODE)) });
