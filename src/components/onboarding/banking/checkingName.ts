import { templateTs1 } from '@/core/strings/templateTs1';
import type { ApplicationName } from '../ApplicationTitle';
import '@/core/products/productStrings';

/** Stands over every application for a checking account. */
export const checkingName = (bars?: ApplicationName['bars']): ApplicationName => ({
  text: templateTs1('cashCapitalized'),
  testID: 'vantu-cash-navigation-header-title',
  bars,
});
