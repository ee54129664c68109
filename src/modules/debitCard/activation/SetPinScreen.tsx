/*
 * Lets the customer set a card's PIN and may then lead on to the card switcher. PinController gets
 * the card id from the route and offerSwitching as its success handler; the rest decides whether
 * that handler navigates.
 */
import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import { PinController } from '@/components/cards/PinController';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureCardSwitchingEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectIsBankingLiteUser } from '@/domain/bankingUser/bankingUserSelectors';
import { isWeb } from '@/platform/os';
import type { CardActivationRoutes } from './routes';

interface Props {
  route: RouteProp<CardActivationRoutes, 'SetPin'>;
}

/** A card that can pay may then be given to merchants, where that is offered. */
export function SetPinScreen({ route }: Props) {
  const navigation = useNavigation<NavigationProp<CardActivationRoutes>>();
  // The params may be missing altogether; cardId is then undefined and no switch is offered.
  const { cardId, isCardActivationFlow = false } = route.params ?? {};
  const track = useAnalyticsTrack();
  const canSwitch = useAppSelector(selectFeatureCardSwitchingEnabled);
  const isLiteCustomer = useAppSelector(selectIsBankingLiteUser);

  const offerSwitching = () => {
    // A customer coming from useActivateCard has isCardActivationFlow true, but still gets no
    // offer on the web, as a lite customer or with the feature off. Tracking comes after this
    // line, so the event counts offers and not PINs set.
    if (!isCardActivationFlow || !canSwitch || isWeb() || isLiteCustomer) return;
    void track('CardSwitchSetPin');
    navigation.navigate('CardSwitcher', {
      screen: 'CardSwitcherInterstitial',
      params: { isCardActivationFlow },
    });
  };
  return <PinController cardId={cardId} onSuccess={offerSwitching} />;
}
