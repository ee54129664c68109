import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell, type SmallCellProps } from 'vantu-ui/molecules/cells/SmallCell';
import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';
import type { UndercardRecord } from './UndercardRecord';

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

function PaymentLine({ record, Secondary, buttonText, suffix, ...props }: PaymentLineProps) {
  const { buttonAnalytics = PAY_ANALYTICS, buttonTestID = PAY_TEST_ID, ...labels } = props;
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
              paymentAmount: String(paymentAmount),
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
