import { templateTs1 } from '@/core/strings/templateTs1';
import type { CurrencyAmount, GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import { GlobalTransferDetailsCard } from './GlobalTransferDetailsCard';
import '@/domain/globalTransfer/strings';

/** Many countries write their money with "$", so every amount names its currency. */
const toText = (amount?: CurrencyAmount) =>
  amount &&
  `${amount.value.toLocaleString('en-US', { minimumFractionDigits: 2 })} ${amount.currency_code}`;

/** What the customer paid, and what of it arrives. */
export function GlobalTransferPaymentOverviewCard({ details }: { details: GlobalTransferDetails }) {
  const { send_amount: paid, receive_amount: received, fx_rate: rate } = details;
  const currency = received?.total?.currency_code;
  const values = {
    Amount: toText(paid?.amount),
    Fees: toText(paid?.fees),
    Total: toText(paid?.total),
    Rate:
      rate && currency
        ? templateTs1('globalTransferPaymentOverviewRateValue', { rate, currency })
        : undefined,
    ReceiveFees: received?.fees?.value ? toText(received.fees) : undefined,
    ReceiveTotal: toText(received?.total),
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
