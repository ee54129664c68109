import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CurrencyAmount, GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import { toMoneyText, toRateText } from '@/domain/globalTransfer/money';
import { DetailsRow } from './transactions/DetailsRow';
import '@/domain/globalTransfer/strings';

interface GlobalTransferDetailsCardProps {
  /** A cell without a value is left out. */
  cellList: { testID: string; leftColumnPrimary: string; leftColumnSecondary?: string }[];
  sectionTitle?: string;
  testID: string;
}

/** One part of a transfer's receipt. */
export function GlobalTransferDetailsCard(props: GlobalTransferDetailsCardProps) {
  const {
    sectionTitle = templateTs1('globalTransferReceiverDetailsTitle'),
    testID,
    cellList,
  } = props;
  const cells = cellList.filter((cell) => cell.leftColumnSecondary);
  if (cells.length === 0) return null;
  return (
    <>
      <SectionTitle size="tiny" title={sectionTitle} testID="global-transfer-details-card" />
      <Card testID={`${testID}-card`}>
        {cells.map((cell, index) => (
          <DetailsRow
            key={cell.testID}
            title={cell.leftColumnPrimary}
            subtitle={cell.leftColumnSecondary ?? ''}
            borderBottom={index < cells.length - 1}
            testID={`${testID}-${cell.testID}-cell`}
          />
        ))}
      </Card>
    </>
  );
}

const maybeMoney = (amount?: CurrencyAmount) => amount && toMoneyText(amount);

/** What the customer paid, and what of it arrives. */
export function GlobalTransferPaymentOverviewCard({ details }: { details: GlobalTransferDetails }) {
  const { send_amount: paid, receive_amount: received, fx_rate: rate } = details;
  const currency = received?.total?.currency_code;
  const values = {
    Amount: maybeMoney(paid?.amount),
    Fees: maybeMoney(paid?.fees),
    Total: maybeMoney(paid?.total),
    Rate:
      rate && currency
        ? templateTs1('globalTransferPaymentOverviewRateValue', {
            rate: toRateText(rate),
            currency,
          })
        : undefined,
    ReceiveFees: received?.fees?.value ? maybeMoney(received.fees) : undefined,
    ReceiveTotal: maybeMoney(received?.total),
  };
  return (
    <GlobalTransferDetailsCard
      sectionTitle={templateTs1('globalTransferPaymentOverviewTitle')}
      cellList={Object.entries(values).map(([name, value]) => ({
        testID: name,
        leftColumnPrimary: templateTs1(`globalTransferPaymentOverview${name}`) ?? '',
        leftColumnSecondary: value,
      }))}
      testID="global-transfer-payment"
    />
  );
}
