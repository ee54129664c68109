/*
 * Fills the general info sheet with three paragraphs on cash advance: getting it, its fee and
 * paying it back. Only the second depends on the props, as it names the fee when the percentage is
 * known and otherwise promises that it will be shown.
 */
import type { RefObject } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { toCurrencyFormat, toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCashAdvanceFee } from '@/domain/cashAdvance/getCashAdvanceFee';
import { AdvanceInfoSheet } from './AdvanceInfoSheet';
import './strings';

/**
 * Apart from the percentage, these props are passed on to the info sheet untouched.
 */
interface CashAdvanceProgramDetailsSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  /** Zero until the customer has an account, which sets it. */
  cashAdvanceRequestFeePercentage: number;
  testID: string;
}

/**
 * The amount for which the fee is worked out in the text. At 5 percent the customer reads the fee
 * that `getCashAdvanceFee(100, 5)` gives.
 */
const EXAMPLE = 100;

/** What an advance is, what it costs and how it is paid back. */
export const CashAdvanceProgramDetailsSheet = ({
  cashAdvanceRequestFeePercentage: percentage,
  ...sheet
}: CashAdvanceProgramDetailsSheetProps) => (
  <AdvanceInfoSheet
    {...sheet}
    title={templateTs1('cashAdvanceProgramTitle')}
    paragraphs={[
      templateTs1('cashAdvanceProgramGetText'),
      percentage > 0
        ? templateTs1('cashAdvanceProgramFeeText', {
            percentage: toFormatValuePattern(percentage),
            amount: toCurrencyFormat(EXAMPLE, false),
            fee: toCurrencyFormat(getCashAdvanceFee(EXAMPLE, percentage)),
          })
        : templateTs1('cashAdvanceProgramUnknownFeeText'),
      templateTs1('cashAdvanceProgramRepayText'),
    ]}
    analytics={['CashAdvanceProgramDetailsSheet']}
    footerButtonAnalytics={['CashAdvanceProgramDetailsSheetGotIt']}
  />
);
