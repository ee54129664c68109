/*
 * Builds the direct deposit subheader with the number of days a paycheck comes early, put in as
 * text: "3" for a Grovane associate, otherwise "2".
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** By so many days a paycheck arrives earlier. */
const GROVANE_ASSOCIATE_EARLY_PAY_DAYS = 3;
const NON_GROVANE_ASSOCIATE_EARLY_PAY_DAYS = 2;

export const getCashControlDirectDepositSubheader = (isGrovaneAssociate: boolean): string =>
  templateTs1('cashControlV2DirectDepositSubheader', {
    earlyDirectDepositDays: String(
      isGrovaneAssociate ? GROVANE_ASSOCIATE_EARLY_PAY_DAYS : NON_GROVANE_ASSOCIATE_EARLY_PAY_DAYS,
    ),
  });
