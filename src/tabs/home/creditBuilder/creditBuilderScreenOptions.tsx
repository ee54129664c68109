import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { CreditBuilderTitle } from '@/core/header/productTitles';

export const creditBuilderScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <CreditBuilderTitle />,
});
