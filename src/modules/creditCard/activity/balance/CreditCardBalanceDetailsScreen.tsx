import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { RowList } from 'vantu-ui/molecules/Row';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ANEW } from '@/components/paySheet/useFreshReading';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toSpendableCredit } from '@/domain/creditCard/toSpendableCredit';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { AutopayCell } from './AutopayCell';
import { CreditCardAvailableBalance } from './CreditCardAvailableBalance';
import './strings';

const TEST_ID = 'credit-card-balance-details';

/** What the customer owes on the card, what of it is due, and how much is left to spend. */
export function CreditCardBalanceDetailsScreen() {
  const account = useCreditCardAccount(ANEW);
  return (
    <ScrollLayout
      withoutGutter
      product="CreditCard"
      enableRefresh
      onRefresh={account.refetch}
      testID={TEST_ID}
    >
      <LoadedContent
        query={account}
        failedTitle={templateTs1('creditCardSummaryFailed')}
        outdatedText={templateTs1('creditCardSummaryOutdated')}
        skeleton={CARDS}
        testID={TEST_ID}
      >
        {() => CARDS}
      </LoadedContent>
    </ScrollLayout>
  );
}

/** Until the account is known, they show skeletons. */
const CARDS = (
  <>
    <BalanceCard />
    <StatementCard />
  </>
);

const dollars = (value?: number) =>
  safeToCurrencyFormat({ value, defaultValue: templateTs1('creditCardErrorAmount') });

function BalanceCard() {
  const { account, summary, approvedCreditLimit } = useCreditCardAccount();
  const { totalBalance, pendingTransactions, creditLimit, availableCredit } = summary;
  const isLoading = !account;
  const isTemporary = creditLimit !== undefined && creditLimit < (approvedCreditLimit ?? 0);
  return (
    <Card padding="m" marginBottom="m" testID={`${TEST_ID}-balance`}>
      <Box flexDirection="row" alignItems="center" gap="s">
        <CircleWell color="productCreditCardPrimary">
          <VANTUIcon name="CardCard" size="l" color="productCreditCardExtraDark" />
        </CircleWell>
        <Box flex={1}>
          <Text variant="title-xs-regular" color="contentSecondary">
            {templateTs1('creditCardSummaryBalance')}
          </Text>
          <Text variant="title-l-bold" skeleton={isLoading} skeletonOptions={{ width: 120 }}>
            {safeToCurrencyFormat({ value: totalBalance ?? 0 })}
          </Text>
        </Box>
      </Box>
      <Box marginTop="s">
        <CreditCardAvailableBalance
          availableCredit={toSpendableCredit(availableCredit)}
          approvedCreditLimit={approvedCreditLimit}
          hasTemporaryCreditLimit={isTemporary}
          showTotalCreditLimit
          isLoading={isLoading}
        />
      </Box>
      <Divider marginVertical="s" />
      <RowList
        variant="secondary"
        skeleton={isLoading}
        data={[
          {
            label: templateTs1('creditCardSummaryPending'),
            value: dollars(pendingTransactions),
          },
          {
            label: templateTs1(
              isTemporary ? 'creditCardSummaryTemporaryLimit' : 'creditCardSummaryCreditLimit',
            ),
            value: dollars(creditLimit),
          },
        ]}
      />
    </Card>
  );
}

/** What the latest bill asks for, and whether it is paid by itself. */
function StatementCard() {
  const { account, summary } = useCreditCardAccount();
  const isLoading = !account;
  const { statementBalance, minimumDue, paymentDueDate = '' } = summary;
  return (
    <Card padding="m" testID={`${TEST_ID}-statement`}>
      <Text variant="title-s-bold" accessibilityRole="header" marginBottom="xs">
        {templateTs1('creditCardSummaryStatement')}
      </Text>
      {isLoading || account.statement ? (
        <RowList
          variant="secondary"
          skeleton={isLoading}
          data={[
            {
              label: templateTs1('creditCardSummaryStatementBalance'),
              value: dollars(statementBalance),
            },
            { label: templateTs1('creditCardSummaryMinimumDue'), value: dollars(minimumDue) },
            {
              label: templateTs1('creditCardSummaryDueDate'),
              value:
                toDateFormatInLocalTimezone(paymentDueDate, 'st_month_sn_day_ln_year') ||
                templateTs1('creditCardErrorAmount'),
            },
          ]}
        />
      ) : (
        <Text variant="title-xs-regular" color="contentSecondary">
          {templateTs1('creditCardSummaryNoStatement')}
        </Text>
      )}
      {account ? <AutopayCell account={account} testID={`${TEST_ID}-autopay`} /> : null}
    </Card>
  );
}
