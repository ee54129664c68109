import { useNavigation } from '@react-navigation/native';
import { useNetworkConnectionModal } from '@/core/dialogs/useNetworkConnectionModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** The one way to the scanner for registers, which are only paid over the internet. */
export function useTamloQRNavigation({ isModal = true }: { isModal?: boolean } = {}) {
  const navigation = useNavigation();
  const { showModal, isConnected } = useNetworkConnectionModal({
    header: templateTs1('tamloNetworkConnectionErrorHeader'),
    showModalManually: true,
  });
  const navigateToTamloQR = () => {
    if (!isConnected) return showModal();
    navigation.navigate('TamloQR', { screen: 'PayWithVANTUScreen', params: { isModal }, isModal });
  };
  return { navigateToTamloQR, isConnected };
}
