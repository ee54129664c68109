/*
 * Offers the addresses found by the check and pops back to the confirmation screen with the picked
 * one, where a push would leave two copies of that screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SelectCardAddressPage } from '@/components/cardAddress/SelectCardAddressPage';
import type { DebitCardRoutes } from '../routes';

type Props = NativeStackScreenProps<DebitCardRoutes, 'SelectAddress'>;

export const SelectAddressScreen = ({ navigation, route }: Props) => (
  <SelectCardAddressPage
    {...route.params}
    product="Cash"
    // What the card is added for is kept with that screen.
    onSelect={(address) =>
      navigation.popTo('DebitCardAddressConfirmationScreen', { address }, { merge: true })
    }
  />
);
