import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'manage-autopay-widget';

interface ManageAutopayWidgetProps {
  loanId: string;
  autopayEnabled: boolean;
  /** What pays, as the lender calls it. */
  autopayDisplayName?: string;
  /** The day of the next payment, as text. */
  nextPaymentDue?: string;
}

/** Whether a loan is paid by itself, and the way to change that. */
export function ManageAutopayWidget(props: ManageAutopayWidgetProps) {
  const { loanId, autopayEnabled, autopayDisplayName, nextPaymentDue } = props;
  const open = useOpenRoute('PayLater', { screen: 'ManageLoanAutopay', params: { loanId } });
  return (
    <Card testID={TEST_ID}>
      <SmallCell
        LeftmostColumn={
          <VANTUIcon name="MoneyMovementRecurring" size="sxl" color="productLoansPrimary" />
        }
        leftColumnPrimaryLabel={templateTs1(
          autopayEnabled ? 'manageLoanAutopayStatusOn' : 'manageLoanAutopayStatusOff',
        )}
        leftColumnSecondaryLabel={
          autopayEnabled ? autopayDisplayName : templateTs1('manageLoanAutopayStatusOffText')
        }
        multilineSecondaryLabel
        borderBottom={nextPaymentDue !== undefined}
        onPress={open}
        analytics={['ManageAutopayWidget']}
        testID={`${TEST_ID}-autopay-settings`}
      />
      {nextPaymentDue ? (
        <DetailsCell
          leftColumnPrimaryLabel={templateTs1('manageLoanAutopaySubcardHeader')}
          leftColumnSecondaryLabel={nextPaymentDue}
          bold
          chevron={false}
          testID={`${TEST_ID}-next-payment`}
        />
      ) : null}
    </Card>
  );
}
