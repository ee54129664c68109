import { templateTs1 } from '@/core/strings/templateTs1';
import { trimAndLowerCase } from './letterCase';

/** Leaves the other party's name of a description such as "From Anna". */
export const cleanseDescription = (description: string | undefined): string | undefined =>
  description?.replace(templateTs1('removeFrom'), '').replace(templateTs1('removeTo'), '');

export const isCleanDirectDepositTitle = (title: string): boolean =>
  trimAndLowerCase(title).includes(templateTs1('directDeposit'));
