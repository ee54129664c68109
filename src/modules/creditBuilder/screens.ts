import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CreditBuilderDetailRoutes } from './routes';

const activity = () => import('./activity/CreditBuilderActivityScreens');

type PlaceOf<Name extends keyof CreditBuilderDetailRoutes> = {
  route: { params: CreditBuilderDetailRoutes[Name] };
};

/** All about one credit builder account, by the name under which each page is opened. */
export const creditBuilderScreens = {
  CreditBuilderPaymentActivity: lazyScreen(
    async () => (await activity()).CreditBuilderPaymentActivityScreen,
  ),
  CreditBuilderPreviousActivity: {
    screen: lazyScreen(async () => (await activity()).CreditBuilderPreviousActivityScreen),
    options: ({ route }: PlaceOf<'CreditBuilderPreviousActivity'>) => ({
      title: route.params.navTitle,
    }),
  },
};
