import { makeStack } from '@/core/navigation/makeStack';
import { createBackOnlyHeader } from './headers';
import type { WirelessRoutes } from './routes';
import { PlanBenefitsScreen } from './signUp/PlanBenefitsScreen';
import { WirelessAddMoneyForPlanScreen } from './signUp/WirelessAddMoneyForPlanScreen';
import './strings';

/** The screens that are there already. */
type Built = Pick<WirelessRoutes, 'PlanBenefits' | 'WirelessAddMoneyForPlan'>;

/** The phone plan: buying it, moving a number to it, and looking after it. */
export const WirelessStack = makeStack<Built>(
  {
    PlanBenefits: PlanBenefitsScreen,
    WirelessAddMoneyForPlan: WirelessAddMoneyForPlanScreen,
  },
  { screenOptions: { header: createBackOnlyHeader() } },
);
