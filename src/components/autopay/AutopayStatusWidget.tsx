import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDescription } from '@/domain/transfers/texts/accountTexts';
import { getPocketAccountName } from '@/domain/transfers/texts/pocketAccountName';
import './strings';

type AutopayStatusWidgetProps = {
  isAutoPayEnabled: boolean;
  onPress: () => void;
  nextAutoPayDate?: string;
  paymentAccount?: TransferAccount;
  product?: ProductName;
  marginBottom?: SpacingKey;
};

/** Whether an account is paid by itself, from where and when next. */
export function AutopayStatusWidget(props: AutopayStatusWidgetProps) {
  const {
    isAutoPayEnabled,
    nextAutoPayDate,
    paymentAccount,
    product = 'Loans',
    marginBottom,
    onPress,
  } = props;
  const title = templateTs1('autopayTitle');
  const status = templateTs1(isAutoPayEnabled ? 'on' : 'off');
  const source = paymentAccount && describeSource(paymentAccount);
  return (
    <Card variant="flat" marginBottom={marginBottom ?? 'm'} testID="AutopayStatusWidgetCard">
      <SmallCell
        LeftmostColumn={
          <VANTUIcon
            name="MoneyMovementRecurring"
            size="sxl"
            product={product}
            testID="vantu-ups-toggle-icon"
          />
        }
        LeftColumnPrimary={
          <Text variant="title-s-bold" numberOfLines={1}>
            {title}{' '}
            <Text
              variant={isAutoPayEnabled ? 'title-s-bold' : 'title-s-regular'}
              color={isAutoPayEnabled ? 'productLoansPrimary' : 'contentTertiary'}
            >
              {status}
            </Text>
          </Text>
        }
        leftColumnSecondaryLabel={source}
        accessibilityLabel={[`${title} ${status}`, source].filter(Boolean).join(', ')}
        onPress={onPress}
        borderBottom={Boolean(nextAutoPayDate)}
        analytics={['AutopayStatusWidget']}
        testID={paymentAccount?.id ?? 'AutopayStatusWidgetAccountCell'}
      />
      {nextAutoPayDate ? (
        <DetailsCell
          leftColumnPrimaryLabel={templateTs1('nextAutoPayTitle')}
          leftColumnSecondaryLabel={toDateFormatInLocalTimezone(
            nextAutoPayDate,
            'st_month_sn_day_ln_year',
          )}
          bold
          chevron={false}
          testID="autopay-next-date-cell"
        />
      ) : null}
    </Card>
  );
}

/** "Checking balance $1,284.37", or the name with the last digits. */
const describeSource = (account: TransferAccount) =>
  [
    getPocketAccountName(account),
    account.isPocketAccount ? templateTs1('balance') : '',
    getAccountDescription({ baseAccount: account, useDescriptionSuffix: false }),
  ]
    .filter(Boolean)
    .join(' ');
