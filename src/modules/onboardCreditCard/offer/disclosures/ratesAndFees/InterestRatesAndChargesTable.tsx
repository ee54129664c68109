import type { ReactElement } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { toCurrencyFormat } from '@/core/format/currency';
import { config } from '@/core/settings/config';
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import { bandRow, DisclosureTable, labeledRow } from '../DisclosureTable';
import { LegalText } from '../legalForms';
import { type LegalKey, legalText } from '../legalText';
import type { SchumerDocument } from '../schumerDocument';
import { AprDisplay } from './AprDisplay';
import { cashAdvanceFee, TransactionFeesDisplay } from './TransactionFeesDisplay';

const row = (id: string, label: LegalKey, content: LegalKey | ReactElement) =>
  labeledRow({ id, label, content, shares: [3, 5], tint: 'backgroundSecondary' });

/** The rates and fees at a glance. */
export function InterestRatesAndChargesTable(props: SchumerDocument & { testID: string }) {
  const { schumerType, apr, fees, annualFee, testID } = props;
  const isSpend = schumerType === 'GROVANE_SPEND';
  // The partner's card takes no cash advances, unless the bank names a rate for them.
  const hasCashAdvances = !isSpend || apr.grovane_spend?.cash_advance_range_min !== undefined;
  return (
    <DisclosureTable
      title="RatesTableInterest"
      hasHeader
      rows={[
        row(
          'purchase-apr',
          'RatesTablePurchaseApr',
          <AprDisplay apr={apr} schumerType={schumerType} aprType="purchases" />,
        ),
        hasCashAdvances
          ? row(
              'cash-advance-apr',
              'RatesTableCashAdvanceApr',
              <AprDisplay apr={apr} schumerType={schumerType} aprType="cash_advance" />,
            )
          : [],
        row(
          'paying-interest',
          'RatesTablePayingInterest',
          `RatesTablePayingInterestDescription${suffixMap[schumerType]}`,
        ),
        row('tips', 'RatesTableTips', <Tips />),
        bandRow('fees', 'RatesTableFees'),
        // Before there is an offer, nobody knows that there is none.
        annualFee === undefined
          ? []
          : row(
              'annual-fee',
              'RatesTableAnnualFee',
              annualFee ? <LegalText>{toCurrencyFormat(annualFee)}</LegalText> : 'RatesTableNoFee',
            ),
        !isSpend && cashAdvanceFee(fees)
          ? row(
              'cash-advance-fee',
              'RatesTableCashAdvanceFee',
              <TransactionFeesDisplay fees={fees} schumerType={schumerType} />,
            )
          : [],
        row('foreign-fee', 'RatesTableForeignTransactionFee', 'RatesTableNoFee'),
        row('late-fee', 'RatesTableLatePaymentFee', 'RatesTableLatePaymentFeeDescription'),
        row(
          'returned-fee',
          'RatesTableReturnedPaymentFee',
          'RatesTableReturnedPaymentFeeDescription',
        ),
      ].flat()}
      testID={testID}
    />
  );
}

const Tips = () => (
  <LegalText>
    {legalText('RatesTableTipsDescription')}
    <InlineLink
      color="contentSecondary"
      accessibilityRole="link"
      onPress={() =>
        openUrlInBrowser(config.GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_WEBSITE)
      }
      testID="interest-rates-tips"
    >
      {legalText('RatesTableTipsLink')}
    </InlineLink>
  </LegalText>
);
