import type { NavigationProp } from '@react-navigation/native';

/** The pages of the sheet. */
export type PaySheetRoutes = { Payment: undefined; AccountSelection: undefined };

export type PaySheetNavigation = NavigationProp<PaySheetRoutes>;
