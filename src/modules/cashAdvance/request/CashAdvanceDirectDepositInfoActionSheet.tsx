import type { RefObject } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { AdvanceInfoSheet } from '@/components/cashAdvance/AdvanceInfoSheet';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface CashAdvanceDirectDepositInfoActionSheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  testID: string;
}

/** How an advance is paid back, and how a paycheck helps with it. */
export function CashAdvanceDirectDepositInfoActionSheet(
  props: CashAdvanceDirectDepositInfoActionSheetProps,
) {
  const { actionSheetRef, testID } = props;
  const openDirectDeposit = useOpenRoute('MoveMoney', { screen: 'DirectDeposit' });
  return (
    <AdvanceInfoSheet
      actionSheetRef={actionSheetRef}
      title={templateTs1('cashAdvanceDirectDepositTitle')}
      paragraphs={[
        templateTs1('cashAdvanceDirectDepositEarlyText'),
        templateTs1('cashAdvanceDirectDepositPaycheckText'),
      ]}
      analytics={['CashAdvanceDirectDepositInfoSheet']}
      footerButtonAnalytics={['CashAdvanceDirectDepositInfoSheetGotIt']}
      testID={testID}
    >
      <Button
        variant="tertiary"
        color="productCash"
        onPress={() => {
          actionSheetRef.current?.close();
          openDirectDeposit();
        }}
        analytics={['CashAdvanceDirectDepositInfoSheetSetUp']}
        testID={`${testID}-set-up`}
      >
        {templateTs1('cashAdvanceDirectDepositButton')}
      </Button>
    </AdvanceInfoSheet>
  );
}
