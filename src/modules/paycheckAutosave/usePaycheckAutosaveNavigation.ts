import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { PaycheckAutosaveRoutes } from './routes';

export const usePaycheckAutosaveNavigation = () =>
  useNavigation<NavigationProp<PaycheckAutosaveRoutes>>();
