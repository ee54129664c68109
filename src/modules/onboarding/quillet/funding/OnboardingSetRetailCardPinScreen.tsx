import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PinController } from '@/components/cards/PinController';
import type { OnboardingRoutes } from '../../routes';

type Props = NativeStackScreenProps<OnboardingRoutes, 'OnboardingSetRetailCardPinScreen'>;

/** For the card that the customer was handed at the desk. */
export function OnboardingSetRetailCardPinScreen({ navigation }: Props) {
  return (
    <PinController
      onSuccess={() => navigation.replace('QuilletOnboardingSuccessfulScreen', { hasPin: true })}
    />
  );
}
