/*
 * Shows what a period's transactions come to: the net amount, then a line with their count and
 * dates. The net is worked out here from the two totals, while describeCount picks the wording for
 * one or many transactions and for one day or a range.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { CardTitle } from 'vantu-ui/molecules/cards/CardTitle';
import { toCurrencyNumber } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  toTransactionAmount,
  toTransactionDetailsDateNoTime,
} from '@/domain/transactions/transactionFormats';
import './strings';

/** What a searched period comes to; amounts are dollars. */
export type TransactionsAggregate = {
  start_date: string;
  end_date: string;
  money_in: number;
  /**
   * A positive figure, since it is subtracted from money_in.
   */
  money_out: number;
  transaction_count: number;
};

interface TransactionsAggregateHeaderProps {
  transactionsAggregate: TransactionsAggregate;
  testID?: string;
}

export function TransactionsAggregateHeader(props: TransactionsAggregateHeaderProps) {
  const { transactionsAggregate: aggregate, testID } = props;
  // Rounded before the sign is chosen: 0.3 in and 0.1 + 0.2 out leave a tiny negative remainder,
  // which would otherwise read as a minus before $0.00. For 10 in and 12.5 out, net is -2.5 and
  // the minus is added by hand to $2.50; for 2.5 the formatter puts the plus there itself.
  const net = toCurrencyNumber(aggregate.money_in - aggregate.money_out);
  return (
    <Box testID={testID}>
      <CardTitle
        title={templateTs1('transactionsAggregateHeaderTitle')}
        testID={`${testID}-title`}
      />
      <Text variant="title-xxl-bold" testID={`${testID}-amount`}>
        {`${net < 0 ? '-' : ''}${toTransactionAmount(Math.abs(net), net <= 0)}`}
      </Text>
      <Text variant="title-xs-regular" color="contentSecondary" marginVertical="xs">
        {describeCount(aggregate)}
      </Text>
      <Divider />
    </Box>
  );
}

const describeCount = ({
  start_date,
  end_date,
  transaction_count,
}: TransactionsAggregate): string => {
  const startDate = toTransactionDetailsDateNoTime(start_date);
  const endDate = toTransactionDetailsDateNoTime(end_date);
  const result =
    transaction_count === 1
      ? templateTs1('transactionAggregateResult')
      : templateTs1('transactionAggregateResults');
  const variables = { transactionCount: transaction_count, result, startDate, endDate };
  // Compares the formatted dates, not the raw ones, so a start without a time and an end at 18:00
  // on the same day still count as one date.
  return startDate === endDate
    ? templateTs1('transactionsAggregateResultsMetadataForSpecificDate', variables)
    : templateTs1('transactionsAggregateResultsMetadata', variables);
};
