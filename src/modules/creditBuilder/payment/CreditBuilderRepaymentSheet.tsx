import type { RefObject } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheet } from '@/components/paySheet/PaySheet';
import { PaySheetPages, type PaySheetPageTable } from '@/components/paySheet/PaySheetPages';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CreditBuilderRepaymentChooseAmount } from './CreditBuilderRepaymentChooseAmount';
import { CreditBuilderRepaymentSelectPaymentMethod } from './CreditBuilderRepaymentSelectPaymentMethod';
import { CreditBuilderRepaymentSheetProvider } from './CreditBuilderRepaymentSheetProvider';
import type { RepaymentSheetRoutes } from './routes';
import { useCreditBuilderRepaymentSheet } from './useCreditBuilderRepayment';
import type { CreditBuilderPaymentControl } from './useExecuteCreditBuilderPayment';
import './strings';

type SheetProps = {
  actionSheetRef: RefObject<SheetHandle | null>;
  pocketId: string;
  payment: CreditBuilderPaymentControl;
};

/** Pays into the credit builder by hand: how much, and from where. */
export function CreditBuilderRepaymentSheet({ actionSheetRef, ...account }: SheetProps) {
  const { closeCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  return (
    <PaySheet
      actionSheetRef={actionSheetRef}
      title={templateTs1('creditBuilderPaymentSheetTitle')}
      analytics={['CreditBuilderRepaymentSheet']}
      onDismiss={closeCreditBuilderRepaymentSheet}
      testID="credit-builder-repayment-sheet"
    >
      <CreditBuilderRepaymentSheetProvider {...account}>
        <PaySheetPages pages={PAGES} closeAnalytics={['CreditBuilderRepaymentX']} />
      </CreditBuilderRepaymentSheetProvider>
    </PaySheet>
  );
}

const PAGES: PaySheetPageTable<RepaymentSheetRoutes> = {
  CreditBuilderRepaymentChooseAmount: {
    component: CreditBuilderRepaymentChooseAmount,
    options: { title: templateTs1('creditBuilderPaymentSheetTitle') },
  },
  CreditBuilderRepaymentSelectPaymentMethod: {
    component: CreditBuilderRepaymentSelectPaymentMethod,
    options: { title: templateTs1('creditBuilderPaymentSheetSourceSelectorHeader') },
  },
};
