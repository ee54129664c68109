import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../search/strings';

export const pocketTransactionsOptions = {
  headerShown: true,
  header: baseNavigationHeaderOptions,
  title: templateTs1('pocketTransactionsTitle'),
};
