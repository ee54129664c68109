import type { BankingRoutes } from '@/modules/banking/routes';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';
import type { CreditCardHomeRoutes } from '@/modules/creditCard/home/routes';
import type { LoanRoutes } from '@/modules/loans/routes';

export type HomeRoutes = { Balance: undefined } & BankingRoutes &
  LoanRoutes &
  CreditBuilderRoutes &
  CreditCardHomeRoutes;
