import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { progressOf } from '@/domain/loans/loanRules';
import './strings';

type LoanManageCellProps = {
  pocket: LoanPocket;
  onPress: (pocketId: string) => void;
  testID: string;
};

/** What the customer calls a loan, and the way to call it something else. */
export const LoanManageCell = ({ pocket, onPress, testID }: LoanManageCellProps) => (
  <DetailsCell
    product="Loans"
    LeftmostColumn={
      <CircularProgress progress={progressOf(pocket) / 100} color="productLoansPrimary" size="sxl">
        <VANTUIcon name="ProductPayLater" size="s" color="productLoansPrimary" />
      </CircularProgress>
    }
    leftColumnPrimaryLabel={templateTs1('posLoanLoanName')}
    leftColumnSecondaryLabel={pocket.name}
    multilineSecondaryLabel
    linkLabel={templateTs1('loanNameEdit')}
    linkAccessibilityLabel={`${pocket.name}, ${templateTs1('posEditLoanLoanName')}`}
    pressableArea="link"
    chevron={false}
    onPress={() => onPress(pocket.pocket_id)}
    analytics={['LoanManageCell']}
    testID={testID}
  />
);
