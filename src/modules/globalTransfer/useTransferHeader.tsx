import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { createNavigationGlobalTransferCloseButton } from '@/core/header/confirmingCloseButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { GlobalTransferHeaderWithCountry } from './GlobalTransferHeaderWithCountry';
import { placeNameOf } from './placeNameOf';
import type { Destination } from './routes';

/** Says where the money goes, and lets the customer leave from any page once they have confirmed it. */
export function useTransferHeader(destination?: Destination) {
  const navigation = useNavigation();
  const { showDialog } = useSpeedBumpDialog();
  const inDoubt = usePaymentInDoubt({ to: 'abroad' });
  useLayoutEffect(() => {
    navigation.setOptions(
      screenOptions({
        headerTitle:
          destination && (() => <GlobalTransferHeaderWithCountry destination={destination} />),
        subtitle: destination && placeNameOf(destination),
        headerRight: createNavigationGlobalTransferCloseButton({
          navigation,
          showDialog,
          body: inDoubt,
        }),
      }),
    );
  }, [navigation, showDialog, destination, inDoubt]);
}
