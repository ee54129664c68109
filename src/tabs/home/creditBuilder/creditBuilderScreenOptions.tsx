import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { CreditBuilderTitle } from '@/core/header/productTitles';

/** The way to the settings comes with the page, which knows the account. */
export const creditBuilderScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <CreditBuilderTitle />,
});
