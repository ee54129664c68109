import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { VantuCashTitle } from './VantuCashTitle';

export const bankingScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <VantuCashTitle />,
});
