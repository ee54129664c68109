import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Tradeline } from '@/domain/creditInsights/endpoints';
import {
  type CreditScoreMetric,
  SCORE_FACTOR_UNAVAILABLE,
} from '@/domain/creditInsights/scoreFactors';
import { CreditScoreGaugeBar } from '../factors/CreditScoreGaugeBar';
import '../strings';

const ICONS = new Map<string, IconName>([
  ['credit_card', 'CardCard'],
  ['credit_builder', 'CreditBuilderIncrease'],
  ['auto_loan', 'GenericGas'],
  ['mortgage', 'GenericBuildingAndManufacturing'],
  ['student_loan', 'AccountStatements'],
  ['personal_loan', 'GenericMoney'],
]);

/** The icon for a kind of account. */
export const getIconBySymbol = (symbol: string): IconName =>
  ICONS.get(symbol) ?? 'MoneyMovementBank';

const AccountIcon = ({ account_symbol = 'other' }: Tradeline) => (
  <VANTUIcon
    name={getIconBySymbol(account_symbol)}
    size="l"
    color="contentSecondary"
    testID="credit-checks-left-column"
  />
);

type CreditCheckDetailsProps = {
  creditCheckData: Tradeline;
  variant: CreditScoreMetric;
  showIcon?: boolean;
};

/** An account with its age, or someone who looked at the report. */
export function CreditCheckDetails(props: CreditCheckDetailsProps) {
  const { creditCheckData: line, variant, showIcon = true } = props;
  const { creditor_name = '', account_type = '', inquiry_date = '', credit_age = '' } = line;
  const isAge = variant === 'creditAge';
  return (
    <Card marginBottom="xs" testID="credit-checks-card">
      <SmallCell
        chevron={false}
        LeftmostColumn={showIcon ? <AccountIcon {...line} /> : undefined}
        LeftColumnPrimary={
          <Text
            variant="title-s-bold"
            color="contentSecondary"
            testID="credit-checks-creditor-name"
          >
            {creditor_name}
          </Text>
        }
        LeftColumnSecondary={
          <Text
            variant="title-xs-regular"
            color="contentPrimary"
            numberOfLines={1}
            testID="credit-checks-account-type"
          >
            {account_type}
          </Text>
        }
        LeftColumnTertiary={
          isAge && line.last_reported_by_lender ? (
            <Text
              variant="body-micro-regular"
              color="contentTertiary"
              testID="credit-checks-last-reported-date"
            >
              {templateTs1('creditUsageLastReportedDate', {
                last_reported_by_lender: line.last_reported_by_lender,
              })}
            </Text>
          ) : undefined
        }
        RightColumnPrimary={
          isAge ? (
            <CreditScoreGaugeBar
              variant="small"
              creditScoreMetric="creditAge"
              indicatorPosition={line.gauge_percentage ?? 0}
              headerText={credit_age}
              disabled={credit_age === SCORE_FACTOR_UNAVAILABLE}
              testID="right-col-header-gauge"
            />
          ) : (
            <Text variant="body-s-bold" color="contentPrimary" testID="credit-checks-inquiry-date">
              {inquiry_date}
            </Text>
          )
        }
        testID="credit-checks-small-cell"
      />
    </Card>
  );
}

type CreditLineDetailProps = {
  account: Tradeline;
  /** What is told of an account that is still open. */
  lineType: 'closed' | 'paymentHistory' | 'creditUsage' | 'availableCredit';
  showIcon?: boolean;
};

/** An account with how it was paid, or how much of it is used. */
export function CreditLineDetail({ account, lineType, showIcon = true }: CreditLineDetailProps) {
  const { creditor_name, account_type } = account;
  const [figure = templateTs1('tradelineNotReported'), detail] = describe(account, lineType);
  return (
    <Card marginBottom="xs" testID="credit-line-card">
      <SmallCell
        chevron={false}
        LeftmostColumn={showIcon ? <AccountIcon {...account} /> : undefined}
        leftColumnPrimaryLabel={creditor_name}
        leftColumnSecondaryLabel={account_type}
        multilinePrimaryLabel
        isLineByLine
        rightColumnPrimaryLabel={figure}
        rightColumnSecondaryLabel={detail}
        testID="credit-line-cell"
      />
    </Card>
  );
}

const dollars = (value: number) => safeToCurrencyFormat({ value, includeCents: false });

/** Lenders don't report all of it. */
function describe(line: Tradeline, lineType: CreditLineDetailProps['lineType']): string[] {
  if (lineType === 'closed' || lineType === 'paymentHistory') {
    const { payments_on_time: onTime, payments_late: late = 0 } = line;
    if (onTime === undefined) return [];
    return [
      late > 0 ? templateTs1('tradelineLate', { late }) : templateTs1('tradelineAlwaysOnTime'),
      onTime + late === 1
        ? templateTs1('tradelineOnePayment')
        : templateTs1('tradelinePayments', { payments: onTime + late }),
    ];
  }
  const { balance, credit_limit: limit } = line;
  if (balance === undefined || !limit) return [];
  return lineType === 'creditUsage'
    ? [
        `${Math.round((100 * balance) / limit)}%`,
        templateTs1('tradelineOfLimit', { amount: dollars(balance), limit: dollars(limit) }),
      ]
    : [dollars(limit - balance), templateTs1('tradelineLimit', { limit: dollars(limit) })];
}

export const TradelineSkeleton = () => (
  <SkeletonCellTemplate
    leftColumnLabels={['Primary', 'Secondary', 'Tertiary']}
    rightColumnLabels={['Primary']}
    testID="tradeline-skeleton"
  />
);

export const TradelineMissing = () => (
  <Text variant="body-s-regular" color="contentTertiary" paddingHorizontal="s">
    {templateTs1('tradelineMissingText')}
  </Text>
);
