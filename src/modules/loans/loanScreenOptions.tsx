import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { screenOptions } from '@/core/header/screenOptions';
import { VantuLoansTitle } from '@/core/header/titles/VantuLoansTitle';

export const loanScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <VantuLoansTitle />,
});
