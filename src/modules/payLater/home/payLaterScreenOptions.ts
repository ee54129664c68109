import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/products/productStrings';

export const payLaterScreenOptions = screenOptions({
  headerShown: true,
  header: baseNavigationHeaderOptions,
  title: templateTs1('payLater'),
});
