import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferServiceOption } from '@/domain/globalTransfer/endpoints';
import '../strings';

interface Props {
  offer: GlobalTransferServiceOption;
  /** Where the row says that this is the fee. */
  isLabelled?: boolean;
  testID: string;
}

/** What an offer costs, after what it cost without its discount. */
export function GlobalTransferFeeDiscountText({ offer, isLabelled, testID }: Props) {
  const { send_amount } = offer;
  const feeText = (dollars: number) => {
    const feeAmount = toCurrencyFormat(dollars);
    return isLabelled ? feeAmount : templateTs1('globalTransferFeeText', { feeAmount });
  };
  const fee = send_amount.fees.value;
  const discount = send_amount.discounts_applied?.total_discount?.value ?? 0;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="tiny">
      {discount > 0 ? (
        <Text
          variant="title-xs-medium"
          color="accentE"
          textDecorationLine="line-through"
          accessibilityLabel={templateTs1('globalTransferFeeBeforeDiscountLabel', {
            fee: toCurrencyFormat(sumDollars([fee, discount])),
          })}
          testID={`${testID}-discount`}
        >
          {feeText(sumDollars([fee, discount]))}
        </Text>
      ) : null}
      <Text variant="title-xs-medium" color="contentSecondary" testID={`${testID}-value`}>
        {feeText(fee)}
      </Text>
    </Box>
  );
}
