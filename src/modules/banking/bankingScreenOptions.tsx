import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { screenOptions } from '@/core/header/screenOptions';
import { VantuCashTitle } from './VantuCashTitle';

export const bankingScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerTitle: () => <VantuCashTitle />,
});
