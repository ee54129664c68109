import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell, type SmallCellProps } from 'vantu-ui/molecules/cells/baseCells';
import { IconCell } from 'vantu-ui/molecules/cells/IconCell';
import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAutoPayDueInDaysFormat } from '@/domain/creditBuilder/creditBuilderDueDates';
import type { CreditBuilderState } from '@/domain/creditBuilder/creditBuilderStatus';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import '@/core/products/productStrings';
import './strings';

/** What the line at the foot of the card may need; each kind of line reads its own part. */
export type UndercardRecord = {
  state?: CreditBuilderState;
  isPaymentDue: boolean;
  header?: string;
  iconName?: IconName;
  /** Dollars, as is `autoPayAmount`. */
  paymentAmount?: number;
  nextPaymentDate?: string;
  autoPayAmount?: number;
  duePaymentOffsetDays?: number;
  /** Behind the whole line. */
  onPress?: () => void;
  /** Behind its button, which is absent without it. */
  buttonCallback?: () => void;
  analytics?: AnalyticsPair;
  testID: string;
};

export const CreditBuilderStateUndercardAutopayOff = (record: UndercardRecord) => (
  <PaymentLine
    record={record}
    leftColumnPrimaryLabel={safeToCurrencyFormat({ value: record.paymentAmount })}
    Secondary={<Note text={record.header} />}
    buttonText={templateTs1('payNow')}
    suffix="autopay-off"
  />
);

export const CreditBuilderStateUndercardOverdue = (record: UndercardRecord) => (
  <PaymentLine
    record={record}
    leftColumnPrimaryLabel={safeToCurrencyFormat({ value: record.paymentAmount })}
    Secondary={<Note text={record.header} isUrgent />}
    buttonText={templateTs1('payNow')}
    buttonAnalytics={['CreditBuilderUndercardOverduePayButton']}
    buttonTestID="credit-builder-undercard-overdue-pay-button"
    suffix="overdue"
  />
);

export const CreditBuilderStateUndercardAutopayError = (record: UndercardRecord) => (
  <PaymentLine
    record={record}
    leftColumnPrimaryLabel={templateTs1('creditBuilderUndercardAutopayErrorTitle')}
    Secondary={<Note text={templateTs1('creditBuilderUndercardAutopayErrorSubtitle')} isUrgent />}
    buttonText={templateTs1('addMoneyButton')}
    suffix="autopay-error"
  />
);

export function CreditBuilderStateUnderCardAutopayOn(record: UndercardRecord) {
  const { header, nextPaymentDate, paymentAmount } = record;
  return (
    <PaymentLine
      record={record}
      LeftColumnPrimary={
        <Text
          variant="title-s-medium"
          color="contentPrimary"
          testID="credit-builder-undercard-left-col-header"
        >
          {header}
        </Text>
      }
      Secondary={
        nextPaymentDate && paymentAmount ? (
          <Text
            variant="title-xs-regular"
            color="contentSecondary"
            testID="credit-builder-undercard-left-col-subheader"
          >
            {templateTs1('creditBuilderHomeAutopaySubheader', {
              paymentAmount: safeToCurrencyFormat({ value: paymentAmount }),
              dueDate: getMonthDayShortenedFromDate(nextPaymentDate),
            })}
          </Text>
        ) : null
      }
      buttonText={templateTs1('pay')}
      suffix="autopay-off"
    />
  );
}

const PAY_ANALYTICS: AnalyticsPair = ['CreditBuilderUndercardPayButton'];
const PAY_TEST_ID = 'credit-builder-undercard-pay-button';

type PaymentLineProps = Pick<SmallCellProps, 'LeftColumnPrimary' | 'leftColumnPrimaryLabel'> & {
  record: UndercardRecord;
  Secondary?: SmallCellProps['LeftColumnSecondary'];
  buttonText: string;
  buttonAnalytics?: AnalyticsPair;
  buttonTestID?: string;
  suffix: 'autopay-off' | 'autopay-error' | 'overdue';
};

function PaymentLine({
  record,
  Secondary,
  buttonText,
  suffix,
  buttonAnalytics = PAY_ANALYTICS,
  buttonTestID = PAY_TEST_ID,
  ...labels
}: PaymentLineProps) {
  const { buttonCallback, analytics, testID } = record;
  return (
    <SmallCell
      {...labels}
      LeftColumnSecondary={Secondary}
      RightmostColumn={
        buttonCallback ? (
          <Button
            variant="secondary"
            size="small"
            color="gray"
            onPress={buttonCallback}
            accessibilityLabel={`${buttonText}, ${templateTs1('creditBuilder')}`}
            analytics={buttonAnalytics}
            testID={buttonTestID}
          >
            {buttonText}
          </Button>
        ) : null
      }
      chevron={false}
      analytics={analytics}
      testID={`${testID}-${suffix}`}
    />
  );
}

const Note = ({ text, isUrgent }: { text?: string; isUrgent?: boolean }) => (
  <Text variant="title-xs-regular" color={isUrgent ? 'accentE' : 'contentSecondary'}>
    {text}
  </Text>
);

export function CreditBuilderStateUndercardAutopayAtRisk(record: UndercardRecord) {
  const { autoPayAmount = 0, duePaymentOffsetDays, buttonCallback, analytics, testID } = record;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" paddingVertical="s" testID={testID}>
      <VANTUIcon
        name="GenericInfo"
        size="m"
        color="contentSecondary"
        testID="credit-builder-autopay-at-risk-icon"
      />
      <Text variant="title-xs-regular" color="contentSecondary" flex={1}>
        {templateTs1('creditBuilderAutopayAtRiskHomescreenDescription', {
          amount: safeToCurrencyFormat({
            value: autoPayAmount,
            includeCents: hasCents(autoPayAmount),
          }),
          dueInDays: dueText(duePaymentOffsetDays),
        })}
      </Text>
      {buttonCallback ? (
        <Link
          label={templateTs1('creditBuilderAutopayAtRiskButton')}
          product="CreditBuilder"
          onPress={buttonCallback}
          analytics={analytics}
          testID="redit-builder-autopay-at-risk-add-money-button"
        />
      ) : null}
    </Box>
  );
}

function dueText(days = 0) {
  const when = getAutoPayDueInDaysFormat(days);
  return days > 0 ? `${templateTs1('due')} ${when}` : when;
}

const COLOR = 'productCreditBuilderPrimary';

export function CreditBuilderStateUndercardInProgress(record: UndercardRecord) {
  const { header, iconName, onPress, analytics, testID } = record;
  const shared = { leftColumnSecondaryLabel: header, onPress, analytics };
  if (!iconName) return <SmallCell {...shared} chevron={false} testID={`${testID}-in-progress`} />;
  return <IconCell {...shared} iconName={iconName} color={COLOR} testID={testID} />;
}

export const CreditBuilderStateUndercardCompleted = ({
  onPress,
  analytics,
  testID,
}: UndercardRecord) => (
  <IconCell
    iconName="CreditBuilderPopper"
    color={COLOR}
    leftColumnSecondaryLabel={templateTs1('creditBuilderCardCompletedHeader')}
    onPress={onPress}
    analytics={analytics}
    testID={testID}
  />
);
