import type { BankingRoutes } from '@/modules/banking/screens/routes';

export type HomeRoutes = { Balance: undefined } & BankingRoutes;
