import type { BankingRoutes } from '@/modules/banking/routes';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';
import type { CreditCardHomeRoutes } from '@/modules/creditCard/home/routes';
import type { LoanRoutes } from '@/modules/loans/routes';
import type { PayLaterHomeRoutes } from '@/modules/payLater/routes';

export type HomeRoutes = {
  Balance:
    | {
        /** The first credit builder payment by hand was just made, and had begun here. */
        displayFirstCBPaymentSheet?: boolean;
      }
    | undefined;
} & BankingRoutes &
  LoanRoutes &
  PayLaterHomeRoutes &
  CreditBuilderRoutes &
  CreditCardHomeRoutes;
