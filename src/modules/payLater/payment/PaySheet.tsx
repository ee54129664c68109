import { type RefObject, useState } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheet as PaySheetFrame } from '@/components/paySheet/PaySheet';
import { PaySheetPages, type PaySheetPageTable } from '@/components/paySheet/PaySheetPages';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import { AccountSelectionScreen } from './AccountSelectionScreen';
import { describePaymentsOnTheirWay } from './describePaymentsOnTheirWay';
import { PaymentHeaderTitle } from './PaymentHeaderTitle';
import { PaymentScreen } from './PaymentScreen';
import { type PaySheetChoices, PaySheetProvider } from './PaySheetProvider';
import type { PaySheetRoutes } from './routes';
import './strings';

const HEIGHT = 361;
/** Below a line about payments on their way, what pays would slip out of sight. */
const LINE_HEIGHT = 36;

interface PaySheetProps {
  actionSheetRef: RefObject<SheetHandle | null>;
  loanId: string;
}

/**
 * Takes a payment on a loan: how much and with what. The screen below it learns of the payment by its
 * parameter `showLoanPaymentSuccessExperience`, and celebrates it.
 */
export function PaySheet({ actionSheetRef, loanId }: PaySheetProps) {
  // They outlast the sheet, which closes while the customer adds something to pay with.
  const [choices, choose] = useState<PaySheetChoices>({});
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const loan = useAppSelector(
    (state) => payLaterApi.endpoints.getLoanById.select({ accountId, loanId })(state).data,
  );
  return (
    <PaySheetFrame
      actionSheetRef={actionSheetRef}
      title={templateTs1('paymentSheetMakeAPaymentTitle')}
      height={HEIGHT + (describePaymentsOnTheirWay(loan) ? LINE_HEIGHT : 0)}
      analytics={['PayLaterPaySheet']}
    >
      <PaySheetProvider loanId={loanId} choices={choices} choose={choose}>
        <PaySheetPages pages={PAGES} />
      </PaySheetProvider>
    </PaySheetFrame>
  );
}

const PAGES: PaySheetPageTable<PaySheetRoutes> = {
  Payment: {
    component: PaymentScreen,
    options: { headerTitle: () => <PaymentHeaderTitle /> },
  },
  AccountSelection: {
    component: AccountSelectionScreen,
    options: { title: templateTs1('paymentSheetAccountSelectionTitle') },
  },
};
