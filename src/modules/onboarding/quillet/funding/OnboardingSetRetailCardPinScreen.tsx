import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PinController } from '@/components/cards/PinController';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import type { OnboardingRoutes } from '../../routes';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OnboardingSetRetailCardPinScreen'>;

/** For the card that the customer was handed at the desk. */
export function OnboardingSetRetailCardPinScreen({ navigation }: Props) {
  useDisableBackNavigation();
  return (
    <PinController onSuccess={() => navigation.replace('QuilletOnboardingSuccessfulScreen')} />
  );
}
