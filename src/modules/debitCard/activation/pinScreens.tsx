/*
 * Holds three screens that hand PinController a card id from the route and differ in how the
 * customer leaves. Changing a PIN ends with a toast, the wallet path goes on to AddToWallet, and
 * the card from the store has its exit on a close button in the header.
 */
import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { PinController } from '@/components/cards/PinController';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardRoutes } from '../routes';
import '../retailCard/strings';
import './strings';

const useCardStack = () => useNavigation<NavigationProp<CardRoutes>>();

interface ChangePinProps {
  route: RouteProp<CardRoutes, 'ChangePin'>;
}

export function ChangePinScreen({ route }: ChangePinProps) {
  const navigation = useCardStack();
  const { show } = useToast();
  const finish = () => {
    // The customer may have left before the PIN was saved. goBack could then close some other
    // page, so it is skipped; the toast still shows, because the PIN has changed.
    if (navigation.isFocused()) navigation.goBack();
    show({ header: templateTs1('cardPinChangedToast'), product: 'Cash' });
  };
  return <PinController cardId={route.params.cardId} onSuccess={finish} />;
}

interface PinWalletProps {
  route: RouteProp<CardRoutes, 'ChangePinWallet'>;
}

/** A card that is on the phone only has no PIN yet, and shops may ask for one. */
export function PinWalletScreen({ route }: PinWalletProps) {
  // The id arrives as addWalletCardId and goes on as cardId, the param that is passed to
  // AddToWallet.
  const { navigate } = useCardStack();
  const { addWalletCardId } = route.params;
  return (
    <PinController
      cardId={addWalletCardId}
      onSuccess={() => navigate('AddToWallet', { cardId: addWalletCardId })}
    />
  );
}

interface LinkedRetailCardProps {
  route: RouteProp<CardRoutes, 'LinkedRetailCardSetPin'>;
}

/** The card from the store works already: whoever closes the page has a card to use. */
export function LinkedRetailCardSetPinScreen({ route }: LinkedRetailCardProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { show } = useToast();
  // The header button calls finish.current() at the moment of the press and so gets the newest
  // closure, without the effect having to set the options again on each render.
  const finish = useLatestRef(() => {
    // Goes back to CardDetails over the pages opened since, where goBack would drop just one.
    navigation.dispatch(StackActions.popTo('CardDetails'));
    show({ header: templateTs1('retailCardActivatedToast'), product: 'Cash' });
  });
  // A layout effect runs before the screen is painted, so the page isn't first seen with another
  // header.
  useLayoutEffect(() => {
    navigation.setOptions({
      header: () =>
        renderNavigationHeader({
          hideVantuLogo: true,
          canGoBack: false,
          headerRight: createNavigationCloseButton({ onPress: () => finish.current() }),
        }),
    });
  }, [navigation, finish]);
  return <PinController cardId={route.params.cardId} />;
}
