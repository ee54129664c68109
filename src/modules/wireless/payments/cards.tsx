import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { FactCell } from '@/components/FactCell';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BackupPaymentMethodExplanationBottomSheet } from './BackupPaymentMethodExplanationBottomSheet';
import type { PaymentDetails, PaymentMethod } from './transformPaymentsData';
import '../signUp/checkoutStrings';
import './strings';

const COLOR = 'productWirelessPrimary';

interface PaymentDetailsCardProps {
  data: PaymentDetails | null;
  /** In place of "Next payment". */
  dateLabel?: string;
  testID: string;
}

/** What the plan costs, and when it is paid. */
export const PaymentDetailsCard = ({ data, dateLabel, testID }: PaymentDetailsCardProps) =>
  data ? (
    <>
      <SectionTitle
        size="tiny"
        title={templateTs1('wirelessPaymentsPaymentDetailsSection')}
        testID={`${testID}-section-title`}
      />
      <Card testID={`${testID}-card`}>
        <FactCell
          label={templateTs1('wirelessPaymentsTotalCost')}
          value={`${data.totalCost} +`}
          detail={templateTs1('wirelessCheckoutTaxesAndFeesLabel')}
          testID={`${testID}-total-cost`}
        />
        <FactCell
          label={templateTs1('wirelessCheckoutPaymentCycleLabel')}
          value={data.paymentCycle}
          testID={`${testID}-payment-cycle`}
        />
        <FactCell
          label={dateLabel ?? templateTs1('wirelessPaymentsNextPayment')}
          value={data.nextPaymentDate}
          isLast
          testID={`${testID}-next-payment`}
        />
      </Card>
    </>
  ) : null;

interface PaymentMethodCardProps {
  data: PaymentMethod;
  onAddBackupPayment: () => void;
  onEditBackupPayment: () => void;
  testID: string;
}

/** What pays for the plan, and what steps in when that can't. */
export function PaymentMethodCard(props: PaymentMethodCardProps) {
  const { data, onAddBackupPayment, onEditBackupPayment, testID } = props;
  const { backupMethod, primaryBalance } = data;
  const { actionSheetRef, openSheet } = useSheet();
  const hasBackup = backupMethod !== '' && backupMethod !== 'N/A';
  const backupAction = templateTs1(
    hasBackup ? 'wirelessPaymentsEditButton' : 'wirelessPaymentsAddPaymentMethodButton',
  );
  return (
    <>
      <SectionTitle
        size="tiny"
        title={templateTs1('wirelessPaymentsPaymentMethodSection')}
        testID={`${testID}-section-title`}
      />
      <Card testID={`${testID}-card`}>
        <SmallCell
          LeftmostColumn={
            <VANTUIcon
              name="CashControlRecurring"
              color={COLOR}
              testID={`${testID}-primary-icon`}
            />
          }
          LeftColumnPrimary={
            <Text variant="title-s-bold" color="contentPrimary">
              {templateTs1('wirelessPaymentsPrimaryPaymentMethod')}
            </Text>
          }
          rightColumnPrimaryLabel={primaryBalance}
          chevron={false}
          borderBottom
          testID={`${testID}-primary`}
        />
        <SmallCell
          LeftColumnPrimary={
            <Box flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="xs">
              <Text
                variant={hasBackup ? 'body-s-regular' : 'title-s-bold'}
                color={hasBackup ? 'contentSecondary' : 'contentPrimary'}
              >
                {templateTs1('wirelessPaymentsBackupPaymentMethodTitle')}
              </Text>
              <Link
                label={templateTs1('wirelessPaymentsBackupPaymentMethodInfo')}
                product="Wireless"
                onPress={openSheet}
                analytics={['WirelessBackupPaymentMethodInfo']}
                testID={`${testID}-backup-info`}
              />
            </Box>
          }
          LeftColumnSecondary={
            hasBackup ? (
              <Text variant="title-s-bold" color="contentPrimary" testID={`${testID}-backup-name`}>
                {backupMethod}
              </Text>
            ) : undefined
          }
          RightmostColumn={
            <Link
              label={backupAction}
              accessibilityLabel={`${backupAction}, ${templateTs1('wirelessPaymentsBackupPaymentMethodTitle')}`}
              variant="title-s-medium"
              product="Wireless"
              onPress={hasBackup ? onEditBackupPayment : onAddBackupPayment}
              analytics={['WirelessEditBackupPaymentButton']}
              testID={`${testID}-edit`}
            />
          }
          chevron={false}
          accessible={false}
          testID={`${testID}-backup`}
        />
      </Card>
      <BackupPaymentMethodExplanationBottomSheet actionSheetRef={actionSheetRef} />
    </>
  );
}

interface PaymentActivityCardProps {
  onPress: () => void;
  testID: string;
}

export const PaymentActivityCard = ({ onPress, testID }: PaymentActivityCardProps) => (
  <Card testID={`${testID}-card`}>
    <SmallCell
      LeftmostColumn={
        <VANTUIcon name="GenericCalendar" size="sxl" color={COLOR} testID={`${testID}-icon`} />
      }
      leftColumnPrimaryLabel={templateTs1('wirelessPaymentsPaymentActivity')}
      onPress={onPress}
      testID={`${testID}-cell`}
    />
  </Card>
);

/** Dollars. */
interface PaymentBreakdownCardProps {
  paymentAmount?: number;
  phonePlanAmount?: number;
  taxesAndFeesAmount?: number;
  onTaxesAndFeesPress: () => void;
  testID: string;
}

/** What a payment was made of. */
export const PaymentBreakdownCard = (props: PaymentBreakdownCardProps) => {
  const { paymentAmount, phonePlanAmount, taxesAndFeesAmount, onTaxesAndFeesPress, testID } = props;
  if (paymentAmount === undefined && phonePlanAmount === undefined) return null;
  return (
    <Card testID={testID}>
      {paymentAmount === undefined ? null : (
        <SmallCell
          leftColumnPrimaryLabel={templateTs1('wirelessPaymentBreakdownCardPaymentComplete')}
          rightColumnPrimaryLabel={safeToCurrencyFormat({ value: paymentAmount })}
          chevron={false}
          borderBottom
          testID={`${testID}-payment-complete`}
        />
      )}
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('wirelessPaymentDetailPhonePlan')}
        LeftColumnSecondary={
          taxesAndFeesAmount === undefined ? undefined : (
            <Link
              label={templateTs1('wirelessPaymentDetailTaxesAndFees')}
              product="Wireless"
              onPress={onTaxesAndFeesPress}
              analytics={['WirelessPaymentTaxesAndFees']}
              testID={`${testID}-taxes-and-fees`}
            />
          )
        }
        rightColumnPrimaryLabel={safeToCurrencyFormat({ value: phonePlanAmount })}
        rightColumnSecondaryLabel={safeToCurrencyFormat({ value: taxesAndFeesAmount })}
        chevron={false}
        accessible={false}
        testID={`${testID}-phone-plan`}
      />
    </Card>
  );
};

interface PaymentInfoCardProps {
  items: { testID: string; label: string; value: string }[];
  testID: string;
}

export const PaymentInfoCard = ({ items, testID }: PaymentInfoCardProps) => (
  <Card testID={testID}>
    {items.map(({ testID: itemID, label, value }, index) => (
      <SmallCell
        key={itemID}
        LeftColumnPrimary={
          <Text variant="body-s-regular" color="contentSecondary">
            {label}
          </Text>
        }
        LeftColumnSecondary={
          <Text variant="title-s-medium" color="contentPrimary">
            {value}
          </Text>
        }
        chevron={false}
        borderBottom={index < items.length - 1}
        testID={itemID}
      />
    ))}
  </Card>
);
