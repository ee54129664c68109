import {
  AdvanceInfoSheet,
  type AdvanceInfoSheetProps,
} from '@/components/cashAdvance/AdvanceInfoSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Why there is a smallest and a largest amount. */
export const CashAdvanceLimitInfoActionSheet = (
  sheet: Pick<
    AdvanceInfoSheetProps,
    'actionSheetRef' | 'analytics' | 'footerButtonAnalytics' | 'testID'
  >,
) => (
  <AdvanceInfoSheet
    {...sheet}
    title={templateTs1('cashAdvanceLimitInfoSheetHeader')}
    paragraphs={[
      templateTs1('cashAdvanceLimitInfoSheetContentLineOne'),
      templateTs1('cashAdvanceLimitInfoSheetContentLineTwo'),
      templateTs1('cashAdvanceLimitInfoSheetContentLineThree'),
    ]}
  />
);
