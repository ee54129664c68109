import type { BankingRoutes } from '@/modules/banking/screens/routes';
import type { LoanRoutes } from '@/modules/loans/routes';

export type HomeRoutes = { Balance: undefined } & BankingRoutes & LoanRoutes;
