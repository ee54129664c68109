import type { NavigatorScreenParams } from '@react-navigation/native';

/**
 * Pages that buttons and links lead to once their product is there, and that nothing shows until then. Who
 * builds one moves its entry into the product's own `routes.ts`, where some add theirs from already.
 */
export interface LaterRoutes {
  // In stacks that are there.
  MoveMoney: NavigatorScreenParams<LaterScreens>;
}

type LaterScreens = {
  /** For customers who don't have the newer way yet. */
  CheckDeposit: undefined;
};

const LATER_SCREENS: Record<keyof LaterScreens, true> = {
  CheckDeposit: true,
};

export const isLaterScreen = (name: string): boolean => name in LATER_SCREENS;
