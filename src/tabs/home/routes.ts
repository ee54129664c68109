import type { BankingRoutes } from '@/modules/banking/routes';
import type { LoanRoutes } from '@/modules/loans/routes';

export type HomeRoutes = { Balance: undefined } & BankingRoutes & LoanRoutes;
