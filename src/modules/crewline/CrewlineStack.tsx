import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CrewlineHome } from './CrewlineHome';
import type { CrewlineRoutes } from './routes';
import './strings';

const AmountScreen = lazyScreen(() => import('./amount/AmountScreen'), 'AmountScreen');

const FennixConfirmationScreen = lazyScreen(
  () => import('./confirmation/FennixConfirmationScreen'),
  'FennixConfirmationScreen',
);

/** What members of the workplace product see of their pay, and can have of it now. */
export const CrewlineStack = makeStack<CrewlineRoutes>({
  CrewlineHome: { screen: CrewlineHome, options: { title: templateTs1('crewlineBackHeader') } },
  FennixAmount: { screen: AmountScreen, options: { title: templateTs1('fennixAmountHeader') } },
  FennixConfirmation: {
    screen: FennixConfirmationScreen,
    options: { title: templateTs1('fennixConfirmHeader') },
  },
});
