import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { FactCell } from '@/components/FactCell';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReceiverName } from '@/domain/globalTransfer/endpoints';
import { rateTextsOf, toMoneyText } from '@/domain/globalTransfer/money';
import { makeReadableServiceOptionLabel } from '@/domain/globalTransfer/serviceOptions';
import { nameArrival } from '../nameArrival';
import { placeNameOf } from '../placeNameOf';
import { ReceiveFeeCell } from '../ReceiveFeeCell';
import type { ReviewedTransfer } from '../routes';
import '../strings';

interface Props {
  transfer: ReviewedTransfer;
  pocketName: string;
  /** Absent once the money is sent. */
  onOtherAccount?: () => void;
}

/** Ways of delivery that go to one account or address, and how to name another. */
const OTHER_ACCOUNT: Partial<Record<string, string>> = {
  BANK_DEPOSIT: 'globalTransferOtherAccountButton',
  DIRECT_TO_ACCT: 'globalTransferOtherAccountButton',
  HOME_DELIVERY: 'globalTransferOtherAddressButton',
};

export const fullNameOf = (name: ReceiverName): string =>
  [name.first_name, name.middle_name, name.last_name, name.second_last_name]
    .filter(Boolean)
    .join(' ');

/** Who pays out, and into which account. */
export function describeDelivery({ offer, account }: ReviewedTransfer): string | undefined {
  const payer = offer.service_option_routing_name;
  // The bank that was chosen may be the one that the offer names.
  if (`${account}, `.startsWith(`${payer}, `)) return account;
  return [payer, account].filter(Boolean).join(', ') || undefined;
}

/** All that the customer agrees to. */
export function TransferSummary({ transfer, pocketName, onOtherAccount }: Props) {
  const { destination, offer, receiver } = transfer;
  const { send_amount, receive_amount, expected_payout_date } = offer;
  const otherAccount = OTHER_ACCOUNT[offer.service_option_code];
  return (
    <Box gap="m">
      <Card testID="global-transfer-summary-receiver">
        <FactCell
          label={templateTs1('globalTransferReceiverRow')}
          value={fullNameOf(receiver)}
          detail={placeNameOf(destination)}
        />
        <FactCell
          label={templateTs1('globalTransferTheyReceiveLabel')}
          value={toMoneyText(receive_amount.total)}
          detail={`${templateTs1('globalTransferQuoteConversion', rateTextsOf(offer))}${
            receive_amount.fx_rate_estimated ? '*' : ''
          }`}
        />
        <ReceiveFeeCell offer={offer} />
        <FactCell
          label={templateTs1('globalTransferDeliveryRow')}
          value={makeReadableServiceOptionLabel(offer.service_option_code) ?? ''}
          detail={describeDelivery(transfer)}
          isLast={!expected_payout_date}
        />
        {expected_payout_date ? (
          <FactCell
            label={templateTs1('globalTransferArrivesRow')}
            value={nameArrival(expected_payout_date)}
            isLast
          />
        ) : null}
      </Card>
      {onOtherAccount && otherAccount ? (
        <Button
          variant="tertiary"
          color="productCash"
          onPress={onOtherAccount}
          analytics={['GlobalTransferReviewOtherAccount']}
          testID="global-transfer-summary-other-account"
        >
          {templateTs1(otherAccount)}
        </Button>
      ) : null}
      <Card testID="global-transfer-summary-payment">
        <FactCell
          label={templateTs1('globalTransferYouSendLabel')}
          value={toCurrencyFormat(send_amount.amount.value)}
        />
        <FactCell
          label={templateTs1('globalTransferFeeRow')}
          value={toCurrencyFormat(send_amount.fees.value)}
        />
        <FactCell
          label={templateTs1('globalTransferTotalRow')}
          value={toCurrencyFormat(send_amount.total.value)}
          detail={pocketName && templateTs1('globalTransferFromRow', { pocketName })}
          isLast
        />
      </Card>
    </Box>
  );
}
