import type { RouteProp } from '@react-navigation/native';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceRoutes } from '../routes';
import { CashAdvanceLimitInfoActionSheet } from './CashAdvanceLimitInfoActionSheet';
import { useRequestAmount } from './useRequestAmount';
import '../strings';

interface Props {
  route: RouteProp<CashAdvanceRoutes, 'CashAdvanceRequestAmountScreen'>;
}

const TEST_ID = 'cash-advance-request';

export function CashAdvanceRequestAmountScreen({ route }: Props) {
  const request = useRequestAmount(route.params);
  return (
    <KeypadScreen
      amount={request.keypad}
      amountLabel={templateTs1('cashAdvanceRequestAmountLabel')}
      refusal={request.refusal}
      hint={request.hint}
      pocket={
        <SourceSelector direction="to" account={request.pocket} testID={`${TEST_ID}-pocket`} />
      }
      canContinue={request.canContinue}
      onContinue={request.review}
      continueAnalyticsName="CashAdvanceRequestAmountContinue"
      hasFailed={request.hasFailed}
      product="Cash"
      testID={TEST_ID}
    >
      <CashAdvanceLimitInfoActionSheet
        actionSheetRef={request.limitSheetRef}
        analytics={['CashAdvanceLimitInfoSheet']}
        footerButtonAnalytics={['CashAdvanceLimitInfoSheetGotIt']}
        testID={`${TEST_ID}-limits`}
      />
    </KeypadScreen>
  );
}
