import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import './strings';

type AutopayStatusWidgetProps = {
  isAutoPayEnabled: boolean;
  onPress: () => void;
  nextAutoPayDate?: string;
  paymentAccount?: TransferAccount;
  product?: ProductName;
};

/** Whether an account is paid by itself, from where and when next. */
export function AutopayStatusWidget(props: AutopayStatusWidgetProps) {
  const { isAutoPayEnabled, nextAutoPayDate, paymentAccount, product = 'Loans' } = props;
  const status = templateTs1(isAutoPayEnabled ? 'autopayIsOn' : 'autopayIsOff');
  const source = isAutoPayEnabled
    ? getAccountDisplayName(paymentAccount)
    : templateTs1('autopayOffText');
  return (
    <Card variant="flat" marginBottom="m" testID="autopay-status">
      <SmallCell
        LeftmostColumn={<VANTUIcon name="CashControlRecurring" size="sxl" product={product} />}
        LeftColumnPrimary={
          <Text variant="title-s-bold">
            {templateTs1('autopayTitle')}{' '}
            <Text
              variant="title-s-bold"
              color={isAutoPayEnabled ? 'productLoansPrimary' : 'contentSecondary'}
            >
              {status}
            </Text>
          </Text>
        }
        leftColumnSecondaryLabel={source}
        accessibilityLabel={[`${templateTs1('autopayTitle')} ${status}`, source]
          .filter(Boolean)
          .join(', ')}
        onPress={props.onPress}
        borderBottom={nextAutoPayDate !== undefined}
        analytics={['AutopayStatusWidget']}
        testID="autopay-status-cell"
      />
      {nextAutoPayDate ? (
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('nextAutoPayTitle')}
          rightColumnPrimaryLabel={toDateFormatInLocalTimezone(
            nextAutoPayDate,
            'st_month_sn_day_ln_year',
          )}
          chevron={false}
          testID="autopay-status-next"
        />
      ) : null}
    </Card>
  );
}
