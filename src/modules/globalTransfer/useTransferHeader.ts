import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { createNavigationGlobalTransferCloseButton } from '@/core/header/confirmingCloseButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import type { Destination } from './routes';
import './strings';

export const placeNameOf = ({ name, subdivision }: Destination): string =>
  subdivision ? `${subdivision.name}, ${name}` : name;

/** Says where the money goes, and lets the customer leave from any page once they have confirmed it. */
export function useTransferHeader(destination?: Destination) {
  const navigation = useNavigation();
  const { showDialog } = useSpeedBumpDialog();
  const place = destination && placeNameOf(destination);
  const inDoubt = usePaymentInDoubt({ to: 'abroad' });
  useLayoutEffect(() => {
    navigation.setOptions(
      screenOptions({
        subtitle: place && templateTs1('globalTransferQuoteHeaderSubtitle', { countryName: place }),
        headerRight: createNavigationGlobalTransferCloseButton({
          navigation,
          showDialog,
          body: inDoubt,
        }),
      }),
    );
  }, [navigation, showDialog, place, inDoubt]);
}
