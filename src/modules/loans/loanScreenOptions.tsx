import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { VantuLoansTitle } from '@/core/header/productTitles';

export const loanScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <VantuLoansTitle />,
});
