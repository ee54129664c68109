import type { RouteProp } from '@react-navigation/native';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { CreditBuilderTitle, CreditScoreTitle } from '@/core/header/productTitles';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';
import type { CreditBuilderRoutes } from '@/modules/creditBuilder/routes';

type Place = { route: RouteProp<CreditBuilderRoutes, 'CreditBuilder'> };

/** The page is called by the tab that is open. The way to the settings comes with it, as it knows the account. */
export const creditBuilderScreenOptions = ({ route }: Place) =>
  screenOptions({
    headerShown: true,
    header: baseNavigationHeaderOptions,
    headerTitle: () =>
      route.params?.focusOnTab === CB_TABS.creditScore ? (
        <CreditScoreTitle />
      ) : (
        <CreditBuilderTitle />
      ),
  });
