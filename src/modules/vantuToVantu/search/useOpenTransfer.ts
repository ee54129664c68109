import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { selectFeatureShowBankingVantuToVantuExperimentalFlow } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { NonVantuContact, VantuContact } from '@/domain/vantuToVantu/endpoints';
import type { VantuToVantuTransferRouteParams as Params } from '../routes';

/** The next screen would be laid out above a keyboard that is still going. */
const KEYBOARD_DELAY_IN_MS = 100;

/** Opens the payment to someone, in the generation of screens that the customer has. */
export function useOpenTransfer() {
  const navigation = useNavigation();
  const isExperimental = useAppSelector(selectFeatureShowBankingVantuToVantuExperimentalFlow);

  async function open(params: Params) {
    if (Keyboard.isVisible()) {
      Keyboard.dismiss();
      await delay(KEYBOARD_DELAY_IN_MS);
    }
    const screen = isExperimental ? 'VantuToVantuTransferV2' : 'VantuToVantuTransfer';
    navigation.navigate('MoveMoney', { screen, params: { source: 'LocalFilter', ...params } });
  }

  return {
    navToInternalSend: (user: VantuContact, found?: Pick<Params, 'source' | 'verifyRecipient'>) =>
      open({
        transferType: 'INTERNAL_SEND',
        action: 'send',
        username: user.username,
        firstName: user.first_name,
        lastName: user.last_name,
        preferredName: user.preferred_name,
        ...found,
      }),
    navToExternalSend: (contact: NonVantuContact, phoneNumber: string) =>
      open({
        transferType: 'EXTERNAL_SEND',
        firstName: contact.first_name,
        lastName: contact.last_name,
        displayName: contact.display_name,
        phoneNumber,
      }),
  };
}
