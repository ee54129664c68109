/*
 * Puts the credit card payment together from three layers whose order matters. The frame is
 * outermost, because the provider takes the function that closes the sheet from it. The provider
 * comes next, because the pages and the header read and change the shared choices through it. The
 * pages sit innermost and are swapped by navigation, so the choices outlast a change of page.
 */
import type { RefObject } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { PaySheet as PaySheetFrame } from '@/components/paySheet/PaySheet';
import { PaySheetPages, type PaySheetPageTable } from '@/components/paySheet/PaySheetPages';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ChooseAmountHeaderLeftAction, ChooseAmountHeaderTitle } from './ChooseAmountHeader';
import { PaySheetChooseAmountScreen } from './PaySheetChooseAmountScreen';
import { PaySheetConfirmScreen } from './PaySheetConfirmScreen';
import { PaySheetPaymentDefinitionsScreen } from './PaySheetPaymentDefinitionsScreen';
import { PaySheetProvider } from './PaySheetProvider';
import { PaySheetSelectPaymentMethodScreen } from './PaySheetSelectPaymentMethodScreen';
import type { PaySheetRoutes } from './routes';
import './strings';

/** Takes a payment to the credit card: how much, from where and when. */
export const PaySheet = (props: { actionSheetRef: RefObject<SheetHandle | null> }) => (
  <PaySheetFrame
    {...props}
    title={templateTs1('creditCardPayChooseAmount')}
    analytics={['CreditCardPaySheet']}
  >
    <PaySheetProvider>
      <PaySheetPages pages={PAGES} />
    </PaySheetProvider>
  </PaySheetFrame>
);

/**
 * Keyed by the routes of the sheet. The plain titles are worked out once, as the module loads.
 */
const PAGES: PaySheetPageTable<PaySheetRoutes> = {
  ChooseAmount: {
    component: PaySheetChooseAmountScreen,
    options: {
      // A component, not a fixed text, since the due date comes from the context.
      headerTitle: () => <ChooseAmountHeaderTitle />,
      headerLeft: () => <ChooseAmountHeaderLeftAction />,
    },
  },
  PaymentDefinitions: {
    component: PaySheetPaymentDefinitionsScreen,
    options: { title: templateTs1('creditCardPayDefinitionsTitle') },
  },
  SelectPaymentMethod: {
    component: PaySheetSelectPaymentMethodScreen,
    options: { title: templateTs1('financialDeviceSheetTitle') },
  },
  Confirm: {
    component: PaySheetConfirmScreen,
    options: { title: templateTs1('creditCardPayConfirmTitle') },
  },
};
