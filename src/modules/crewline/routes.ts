import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PaymentMethod } from '@/domain/crewline/endpoints';

export type CrewlineRoutes = {
  CrewlineHome: undefined;
  FennixAmount: undefined;
  /** Cents. */
  FennixConfirmation: { amount: number; paymentMethod: PaymentMethod };
};

export type CrewlineStackRoutes = { Crewline: NavigatorScreenParams<CrewlineRoutes> | undefined };
