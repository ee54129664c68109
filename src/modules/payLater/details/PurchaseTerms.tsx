/*
 * Lists the terms of a purchase under a title. getPurchaseTerms turns the loan into rows and is
 * exported so that it can be tested without rendering.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { type RowData, RowList } from 'vantu-ui/molecules/Row';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toAPY } from '@/domain/banking/pockets/pocketInterest';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import './strings';

/** What was agreed on. */
export const PurchaseTerms = ({ loan }: { loan: PayLaterLoan }) => (
  <>
    <SectionTitle
      size="small"
      title={templateTs1('manageLoanPurchaseTermsTitle')}
      testID="purchase-terms"
    />
    <Card variant="flat" paddingVertical="s" testID="purchase-terms-card">
      <RowList data={getPurchaseTerms(loan)} variant="secondary" testID="purchase-terms-list" />
    </Card>
  </>
);

/** What isn't known is left out: an unknown rate isn't a loan for free. */
export function getPurchaseTerms(loan: PayLaterLoan): RowData[] {
  const { purchase_total, apr, number_of_payments: duration, order_reference } = loan;
  // The order here is the order on the page. The rate is compared with undefined because 0 is
  // falsy: it becomes "0.00%", a text that survives the filter below. A duration of 0, by
  // contrast, is dropped like an unknown one.
  const rows: [label: string, value: string | undefined][] = [
    ['manageLoanPurchaseTotalTitle', safeToCurrencyFormat({ value: purchase_total })],
    ['manageLoanAprTitle', apr === undefined ? undefined : toAPY(apr)],
    ['manageLoanDurationTitle', duration ? describeDuration(duration) : undefined],
    ['manageLoanOrderReferenceTitle', order_reference],
  ];
  // An empty array adds nothing to the result, so a missing or empty value removes its row. The
  // string key doubles as the row's test ID.
  return rows.flatMap(([label, value]) =>
    value ? [{ label: templateTs1(label), value, testID: label }] : [],
  );
}

const describeDuration = (duration: number) =>
  duration === 1
    ? templateTs1('manageLoanDurationTextSingular')
    : templateTs1('manageLoanDurationText', { duration });
