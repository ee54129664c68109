import { type RefObject, useState } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheet as PaySheetFrame } from '@/components/paySheet/PaySheet';
import { PaySheetPages, type PaySheetPageTable } from '@/components/paySheet/PaySheetPages';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AccountSelectionScreen } from './AccountSelectionScreen';
import { PaymentHeaderTitle } from './PaymentHeaderTitle';
import { PaymentScreen } from './PaymentScreen';
import { type PaySheetChoices, PaySheetProvider } from './PaySheetProvider';
import type { PaySheetRoutes } from './routes';
import './strings';

const HEIGHT = 361;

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
  return (
    <PaySheetFrame
      actionSheetRef={actionSheetRef}
      title={templateTs1('paymentSheetMakeAPaymentTitle')}
      height={HEIGHT}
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
